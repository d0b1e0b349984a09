import type {LogTempoAula} from '../../../api/main/ensino/aulasTypes';
import type {Codigo} from '../../../api/types';
import {formatTime} from '../../../core/dates/formatTime';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {idPrincipal} from './dadosDaAula';
import type {EstadoDaAula} from './EstadoDaAula';
import {emSegundos, INICIO} from './lugar';

/** A place for the server; `flLugarIncerto` when nobody knew the stored one, which may lie further on. */
export type Posicao = [log: LogTempoAula, idAula: Codigo, flLugarIncerto?: boolean];

/**
 * Where the student leaves the class in force. Nothing while the stored place is unknown and the video has hardly begun:
 * the start would take that place.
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

/** Of a class that was watched outside the app nobody knows more. */
export function posicaoNoInicio(data: DadosAulaPlayer): Posicao | undefined {
  const idAula = idPrincipal(data);
  const inicio = formatTime(0);
  if (idAula === undefined) return undefined;
  return [{dsTempoInicio: inicio, dsTempoFim: inicio, cdTipoAula: data.cdTipo}, idAula];
}
