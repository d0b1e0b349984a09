import type {
  AgendamentoAvaliacaoDigital,
  HorarioAvaliacao,
  PoloAvaliacao,
} from '../../../api/main/agendamentoTypes';
import type {Recusa} from '../../../api/types';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';

export interface Falha {
  /** For the student. */
  dsMensagem: string;
  /** For the usage log. */
  dsRetorno: string;
}

/** Why the server didn't book or cancel: in its own words where it has refused, else in ours. */
export function falhaDaResposta(
  {data, originalError}: Partial<ApiResponse> = {},
  dsPadrao: string,
  dsRetornoPadrao = dsPadrao,
): Falha {
  const {erro, mensagem}: Recusa = isRegistro(data) ? (data as Recusa) : {};
  if (!erro) return {dsMensagem: dsPadrao, dsRetorno: originalError?.message || dsRetornoPadrao};
  const dsMotivo = (typeof mensagem === 'string' && mensagem) || dsPadrao;
  return {dsMensagem: dsMotivo, dsRetorno: dsMotivo};
}

/** Whether the exam is booked in this slot. */
export const isReservado = (
  {flAgendado, ...reserva}: AgendamentoAvaliacaoDigital,
  {idPolo}: PoloAvaliacao,
  {dtAvaliacao, hrInicial}: HorarioAvaliacao,
): boolean =>
  Boolean(flAgendado) &&
  mesmoCodigo(reserva.idPolo, idPolo) &&
  reserva.dtAvaliacao === dtAvaliacao &&
  reserva.hrInicial === hrInicial;
