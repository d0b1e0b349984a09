/*
 * Interprets what the server says about bookings: why one was refused, and whether an exam is
 * booked at a given slot. `useInsercao` relies on the latter to recognise its own booking, and
 * `ditoDosAgendamentos` to skip one that changes nothing.
 */
import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import type {Recusa} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';
import {isSameId} from '@/core/texts/isSameId';
import {horaEMinuto} from '../horaEMinuto';

interface Falha {
  dsMensagem: string;
  /** For the usage log. */
  dsRetorno: string;
}

export function falhaDaResposta(
  {data, originalError}: Partial<ApiResponse> = {},
  dsPadrao: string,
  dsRetornoPadrao = dsPadrao,
): Falha {
  // A body that isn't a record, such as an HTML page, counts as a failure without a reason.
  const {erro, mensagem}: Recusa = isRecord(data) ? (data as Recusa) : {};
  // `erro` decides, not the status, because a refusal can arrive with status 200.
  if (!erro) return {dsMensagem: dsPadrao, dsRetorno: originalError?.message || dsRetornoPadrao};
  const dsMotivo = (typeof mensagem === 'string' && mensagem) || dsPadrao;
  return {dsMensagem: dsMotivo, dsRetorno: dsMotivo};
}

/**
 * Dates must be equal as text, while '19:00' and '19:00:00' are the same time.
 */
export const isReservado = (
  {flAgendado, ...reserva}: AgendamentoAvaliacaoDigital,
  {idPolo}: PoloAvaliacao,
  {dtAvaliacao, hrInicial}: HorarioAvaliacao,
): boolean =>
  Boolean(flAgendado) &&
  isSameId(reserva.idPolo, idPolo) &&
  reserva.dtAvaliacao === dtAvaliacao &&
  horaEMinuto(reserva.hrInicial) === horaEMinuto(hrInicial);
