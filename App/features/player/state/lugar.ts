import {flAoVivo} from './dadosDaAula';
import {type EstadoDaAula, PLAYER_STATES} from './EstadoDaAula';

/** `currentTime` is updated each time the video has moved by this many seconds. */
const PASSO = 1.5;
/**
 * If the student stopped this many seconds before the end, or later, the class counts as watched and starts from the
 * beginning.
 */
const FIM = 10;
/**
 * The server may tell only after the video has begun where the student stopped last time. If they have already
 * watched for this many seconds by then, the video no longer jumps to that position.
 */
export const INICIO = 10;

type Mudanca = Partial<EstadoDaAula>;

/** Turns "00:01:05" into 65 seconds. A text in any other form gives 0. */
export function emSegundos(tempo = ''): number {
  const partes = /^(\d+):(\d{1,2}):(\d{1,2})$/.exec(tempo);
  if (!partes) return 0;
  const [, horas, minutos, segundos] = partes.map(Number);
  return horas * 3600 + minutos * 60 + segundos;
}

const inicioDe = (lugar: number, duration: number) => (duration > 0 && lugar > duration - FIM ? 0 : lugar);

/**
 * The change of state when the app has learnt where the student stopped last time. If the video has already loaded,
 * it jumps to that position, but never backwards.
 */
export function aoSaberLugar(aula: EstadoDaAula, dsOndeParou = '00:00:00'): Mudanca {
  const lugar = emSegundos(dsOndeParou);
  if (!aula.flCarregado) return {fetching: false, dsOndeParou, currentTime: lugar};
  if (flAoVivo(aula.data)) return {fetching: false, dsOndeParou};
  if (aula.currentTime >= INICIO) return {fetching: false};
  const inicio = inicioDe(lugar, aula.duration);
  return {fetching: false, dsOndeParou, ...(inicio > aula.currentTime && irPara(inicio))};
}

/**
 * The change of state when the video has loaded. At first it starts where the student stopped last time. When it
 * loads again, for instance after an error, it goes on at the current position.
 */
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

/**
 * The change of state when the video has moved. Smaller movements than a step change nothing. The position can also
 * go back, because the student can rewind from outside the app.
 */
export const aoProgredir = (aula: EstadoDaAula, currentTime: number): Mudanca | undefined =>
  Math.abs(currentTime - aula.currentTime) >= PASSO ? {currentTime, erros: 0} : undefined;

/**
 * The change of state when the video was paused or continued from outside the app, for example with a headset. If the
 * video had ended, continuing plays it again.
 */
export function aoParar({playerState}: EstadoDaAula, paused: boolean): Mudanca | undefined {
  if (!paused) return {playerState: PLAYER_STATES.PLAYING};
  return playerState === PLAYER_STATES.PLAYING ? {playerState: PLAYER_STATES.PAUSED} : undefined;
}

export const irPara = (para: number): Mudanca => ({currentTime: para, salto: {para}});
