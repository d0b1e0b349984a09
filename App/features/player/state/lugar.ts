import {flAoVivo} from './dadosDaAula';
import {type EstadoDaAula, PLAYER_STATES} from './EstadoDaAula';

/** In seconds. `currentTime` follows the video in such steps. */
const PASSO = 1.5;
/** In seconds. A class that was left this shortly before its end starts from the beginning. */
const FIM = 10;
/** In seconds. After this time the video no longer jumps to a last position that arrives late. */
export const INICIO = 10;

type Mudanca = Partial<EstadoDaAula>;

/** "00:01:05" gives 65, a text in any other form 0. */
export function emSegundos(tempo = ''): number {
  const partes = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(tempo);
  if (!partes) return 0;
  const [, horas, minutos, segundos] = partes.map(Number);
  return horas * 3600 + minutos * 60 + segundos;
}

const inicioDe = (lugar: number, duration: number) => (duration > 0 && lugar > duration - FIM ? 0 : lugar);

export function aoSaberLugar(aula: EstadoDaAula, dsOndeParou = '00:00:00'): Mudanca {
  const lugar = emSegundos(dsOndeParou);
  if (!aula.flCarregado) return {fetching: false, dsOndeParou, currentTime: lugar};
  if (flAoVivo(aula.data)) return {fetching: false, dsOndeParou};
  if (aula.currentTime >= INICIO) return {fetching: false};
  const inicio = inicioDe(lugar, aula.duration);
  return {fetching: false, dsOndeParou, ...(inicio > aula.currentTime && irPara(inicio))};
}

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

/** The position can also go back, because the student can rewind from outside the app. */
export const aoProgredir = (aula: EstadoDaAula, currentTime: number): Mudanca | undefined =>
  Math.abs(currentTime - aula.currentTime) >= PASSO ? {currentTime, erros: 0} : undefined;

/** The class may also be paused and continued from outside the app, for example with a headset. */
export function aoParar({playerState}: EstadoDaAula, paused: boolean): Mudanca | undefined {
  if (!paused) return {playerState: PLAYER_STATES.PLAYING};
  return playerState === PLAYER_STATES.PLAYING ? {playerState: PLAYER_STATES.PAUSED} : undefined;
}

export const irPara = (para: number): Mudanca => ({currentTime: para, salto: {para}});
