import type {
  AgendamentoAvaliacaoDigital,
  HorarioAvaliacao,
  PoloAvaliacao,
} from '../../../api/main/agendamentoTypes';
import type {Codigo, Recusa} from '../../../api/types';
import {isRegistro} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';

export interface Falha {
  /** For the student. */
  dsMensagem: string;
  /** For the usage log. */
  dsRetorno: string;
}

/** Why the server didn't book or cancel; nothing when it did. A refusal comes with any status. */
export function falhaDaResposta(
  resposta: ApiResponse,
  dsPadrao: string,
  dsRetornoPadrao = dsPadrao,
): Falha | undefined {
  const {erro, mensagem}: Recusa = isRegistro(resposta.data) ? (resposta.data as Recusa) : {};
  if (erro) {
    const dsMotivo = (typeof mensagem === 'string' && mensagem) || dsPadrao;
    return {dsMensagem: dsMotivo, dsRetorno: dsMotivo};
  }
  if (resposta.ok) return undefined;
  return {dsMensagem: dsPadrao, dsRetorno: resposta.originalError?.message || dsRetornoPadrao};
}

// A request may take effect although its answer got lost: then the exam as it stands now tells.

type Exame = AgendamentoAvaliacaoDigital | undefined;

export const isReservado = (
  exame: Exame,
  {idPolo}: PoloAvaliacao,
  {dtAvaliacao, hrInicial}: HorarioAvaliacao,
) =>
  Boolean(exame?.flAgendado) &&
  mesmoCodigo(exame?.idPolo, idPolo) &&
  exame?.dtAvaliacao === dtAvaliacao &&
  exame.hrInicial === hrInicial;

/** Whether this slot has been booked since. */
export const foiAgendado = (antes: Exame, agora: Exame, polo: PoloAvaliacao, horario: HorarioAvaliacao) =>
  isReservado(agora, polo, horario) && !isReservado(antes, polo, horario);

/** Whether the exam no longer has this booking. */
export const foiCancelado = (agora: Exame, idQuestionarioAluno: Codigo | null | undefined) =>
  agora !== undefined && !(agora.flAgendado && mesmoCodigo(agora.idQuestionarioAluno, idQuestionarioAluno));
