import {isRegistro} from '../../core/http/registros';
import type {ApiResponse} from '../../core/http/types';

interface CorpoDaRecusa {
  erro?: unknown;
  mensagem?: unknown;
  errors?: unknown;
}

/**
 * Why the server didn't take a booking or a cancellation, in its own words; empty where it has none. Nothing when it
 * did: a refusal may come with status 200 too.
 */
export function motivoDaRecusa({ok, data}: ApiResponse): string | undefined {
  const {erro, mensagem, errors}: CorpoDaRecusa = isRegistro(data) ? (data as CorpoDaRecusa) : {};
  const erros = Array.isArray(errors) ? (errors as ({pretty?: unknown} | null)[]) : [];
  if (ok && !erro && !erros.length) return undefined;
  const texto = mensagem ?? erros[0]?.pretty;
  return typeof texto === 'string' ? texto : '';
}
