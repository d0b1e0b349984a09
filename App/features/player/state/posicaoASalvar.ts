import type {LogTempoAula} from '@/api/main/ensino/aulasTypes';
import type {Codigo} from '@/api/types';
import {formatTime} from '@/core/dates/formatTime';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {idPrincipal} from './dadosDaAula';
import type {EstadoDaAula} from './EstadoDaAula';
import {emSegundos, INICIO} from './lugar';

/**
 * A position in a class that will be sent to the server. If `flLugarIncerto` is true, the app doesn't know which
 * position the server has now. That position may be further on in the video, so it must be read before it is
 * replaced.
 */
export type Posicao = [log: LogTempoAula, idAula: Codigo, flLugarIncerto?: boolean];

/**
 * The position at which the student leaves the class being played. Undefined if the app doesn't know the server's
 * position and the video has hardly begun: the student may have watched further last time, and that position must not
 * be lost.
 */
export function posicaoASalvar({
  data,
  dsOndeParou,
  flCarregado,
  currentTime,
}: EstadoDaAula): Posicao | undefined {
  const idAula = data && idPrincipal(data);
  if (idAula === undefined || (dsOndeParou === undefined && !(flCarregado && currentTime >= INICIO)))
    return undefined;
  const log = {
    dsTempoInicio: formatTime(emSegundos(dsOndeParou)),
    dsTempoFim: formatTime(currentTime),
    cdTipoAula: data!.cdTipo,
  };
  return dsOndeParou === undefined ? [log, idAula, true] : [log, idAula];
}

/**
 * The position to save for a class that the student watches outside the app, on YouTube. The app can't find out how
 * far they get, so it saves the start of the class.
 */
export function posicaoNoInicio(data: DadosAulaPlayer): Posicao | undefined {
  const idAula = idPrincipal(data);
  const inicio = formatTime(0);
  if (idAula === undefined) return undefined;
  return [{dsTempoInicio: inicio, dsTempoFim: inicio, cdTipoAula: data.cdTipo}, idAula];
}
