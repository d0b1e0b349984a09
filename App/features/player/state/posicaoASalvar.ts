import type {LogTempoAula} from '../../../api/main/ensino/aulasTypes';
import type {Codigo} from '../../../api/types';
import {formatTime} from '../../../core/dates/formatTime';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {idPrincipal} from './dadosDaAula';
import type {EstadoDaAula} from './EstadoDaAula';
import {emSegundos, INICIO} from './lugar';

/**
 * A position that will be sent to the server. With `flLugarIncerto` the position stored there is unknown. It may be
 * further on, so it must be read before it is replaced.
 */
export type Posicao = [log: LogTempoAula, idAula: Codigo, flLugarIncerto?: boolean];

/**
 * The position at which the student leaves the class being played. Undefined if the stored position is unknown and
 * the video has hardly begun, because the start would otherwise replace the stored position.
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
 * The position for a class that the student watches outside the app. How far they get can't be known, so this is the
 * start.
 */
export function posicaoNoInicio(data: DadosAulaPlayer): Posicao | undefined {
  const idAula = idPrincipal(data);
  const inicio = formatTime(0);
  if (idAula === undefined) return undefined;
  return [{dsTempoInicio: inicio, dsTempoFim: inicio, cdTipoAula: data.cdTipo}, idAula];
}
