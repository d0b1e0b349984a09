/*
 * Tells why the start of an exam was refused, or gives undefined if it was accepted.
 */
import type {Recusa} from '@/api/types';
import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';

const SEM_MOTIVO = 'ocorreu um erro ao iniciar a prova, tente voltar e tentar novamente.';

export function motivoDaRecusa({ok, data}: Pick<ApiResponse, 'ok' | 'data'>): string | undefined {
  const {erro, mensagem}: Recusa = isRecord(data) ? (data as Recusa) : {};
  if (ok && !erro) return undefined;
  // A message counts only together with `erro`.
  return (erro && mensagem) || SEM_MOTIVO;
}
