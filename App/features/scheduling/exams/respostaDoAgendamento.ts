import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import type {Recusa} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';
import {isSameId} from '@/core/texts/isSameId';

export interface Falha {
  /** The message for the student. */
  dsMensagem: string;
  /** The text for the usage log. */
  dsRetorno: string;
}

/**
 * Why a booking or a cancellation failed: the server's own message if it has refused the request, or else the
 * standard text of the app.
 */
export function falhaDaResposta(
  {data, originalError}: Partial<ApiResponse> = {},
  dsPadrao: string,
  dsRetornoPadrao = dsPadrao,
): Falha {
  const {erro, mensagem}: Recusa = isRecord(data) ? (data as Recusa) : {};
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
  isSameId(reserva.idPolo, idPolo) &&
  reserva.dtAvaliacao === dtAvaliacao &&
  reserva.hrInicial === hrInicial;
