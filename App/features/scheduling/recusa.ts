import {isRecord} from '@/core/basics/recordsOf';
import type {ApiResponse} from '@/core/http/types';

interface CorpoDaRecusa {
  erro?: unknown;
  mensagem?: unknown;
  errors?: unknown;
}

/** Empty after a refusal without a reason, undefined if accepted. A refusal may come with status 200. */
export function motivoDaRecusa({ok, data}: ApiResponse): string | undefined {
  const {erro, mensagem, errors}: CorpoDaRecusa = isRecord(data) ? (data as CorpoDaRecusa) : {};
  const erros = Array.isArray(errors) ? (errors as ({pretty?: unknown} | null)[]) : [];
  if (ok && !erro && !erros.length) return undefined;
  const texto = mensagem ?? erros[0]?.pretty;
  return typeof texto === 'string' ? texto : '';
}
