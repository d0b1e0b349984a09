import type {Recusa} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';

const SEM_MOTIVO = 'ocorreu um erro ao iniciar a prova, tente voltar e tentar novamente.';

/**
 * The reason why an exam can't be started, in the server's words if it sent any. Undefined if the exam was started.
 */
export function motivoDaRecusa({ok, data}: Pick<ApiResponse, 'ok' | 'data'>): string | undefined {
  const {erro, mensagem}: Recusa = isRecord(data) ? (data as Recusa) : {};
  if (ok && !erro) return undefined;
  return (erro && mensagem) || SEM_MOTIVO;
}
