import {flAoVivo} from './dadosDaAula';
import {type EstadoDaAula, PLAYER_STATES} from './EstadoDaAula';

/** The kept position follows the video in steps of so many seconds. */
const PASSO = 1.5;
/** Who stopped so near to the end has seen the class, and starts anew. */
const FIM = 10;
/** After so many seconds of watching the stored place comes too late. */
export const INICIO = 10;

type Mudanca = Partial<EstadoDaAula>;

/** "00:01:05" is 65. Whatever is no such time is the start. */
export function emSegundos(tempo = ''): number {
  const partes = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(tempo);
  if (!partes) return 0;
  const [, horas, minutos, segundos] = partes.map(Number);
  return horas * 3600 + minutos * 60 + segundos;
}

const inicioDe = (lugar: number, duration: number) => (duration > 0 && lugar > duration - FIM ? 0 : lugar);

/** The server has told where the student stopped. */
export function aoSaberLugar(aula: EstadoDaAula, dsOndeParou = '00:00:00'): Mudanca {
  const lugar = emSegundos(dsOndeParou);
  if (!aula.flCarregado) return {fetching: false, dsOndeParou, currentTime: lugar};
  if (flAoVivo(aula.data)) return {fetching: false, dsOndeParou};
  if (aula.currentTime >= INICIO) return {fetching: false};
  const inicio = inicioDe(lugar, aula.duration);
  return {fetching: false, dsOndeParou, ...(inicio > aula.currentTime && irPara(inicio))};
}

/** The video has loaded, for the first time or afresh: it goes on where the student is. */
export function aoCarregar(
  aula: EstadoDaAula,
  {duration, currentTime}: Pick<EstadoDaAula, 'duration' | 'currentTime'>,
): Mudanca {
  const carregado = {
    flCarregado: true,
    cargaPronta: aula.carga,
    duration: Number.isFinite(duration) ? duration : 0,
  };
  if (flAoVivo(aula.data)) return {...carregado, currentTime};
  const lugar = aula.flCarregado ? aula.currentTime : inicioDe(aula.currentTime, carregado.duration);
  return {...carregado, ...irPara(lugar)};
}

/** Less than a step changes nothing. It goes back when the student winds it back outside of the app. */
export const aoProgredir = (aula: EstadoDaAula, currentTime: number): Mudanca | undefined =>
  Math.abs(currentTime - aula.currentTime) >= PASSO ? {currentTime, erros: 0} : undefined;

/** The video has stopped or gone on without being told to, also anew after its end. */
export function aoParar({playerState}: EstadoDaAula, paused: boolean): Mudanca | undefined {
  if (!paused) return {playerState: PLAYER_STATES.PLAYING};
  return playerState === PLAYER_STATES.PLAYING ? {playerState: PLAYER_STATES.PAUSED} : undefined;
}

export const irPara = (para: number): Mudanca => ({currentTime: para, salto: {para}});
