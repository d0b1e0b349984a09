import type {LogTempoAula} from '@/api/main/ensino/aulasTypes';
import type {Codigo} from '@/api/types';
import {formatTime} from '@/core/dates/formatTime';
import type {DadosAulaPlayer} from '../public/EstadoPlayerAula';
import {idPrincipal} from './dadosDaAula';
import type {EstadoDaAula} from './EstadoDaAula';
import {emSegundos, INICIO} from './lugar';

/** With `flLugarIncerto` the server may know a position further on, which must not be replaced. */
export type Posicao = [log: LogTempoAula, idAula: Codigo, flLugarIncerto?: boolean];

/** Also undefined if the video has hardly begun and the server may know a position further on. */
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

/** For a class on YouTube, where the app can't find out how far the student gets. */
export function posicaoNoInicio(data: DadosAulaPlayer): Posicao | undefined {
  const idAula = idPrincipal(data);
  const inicio = formatTime(0);
  if (idAula === undefined) return undefined;
  return [{dsTempoInicio: inicio, dsTempoFim: inicio, cdTipoAula: data.cdTipo}, idAula];
}
