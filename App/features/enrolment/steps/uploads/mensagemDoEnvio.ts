import {isRecord} from '@/core/basics/recordsOf';
import {isText} from '@/core/texts/values';

interface Resposta {
  message?: unknown;
  data?: unknown;
}

/** Even a successful answer may carry a refusal as its message. */
export function mensagemDoEnvio(resposta: unknown): string | undefined {
  if (!isRecord(resposta)) return undefined;
  const {message, data} = resposta as Resposta;
  return isText(message) ? message : mensagemDoEnvio(data);
}

export const isRecebido = (mensagem = ''): boolean =>
  /\bsucesso/i.test(mensagem) && !/\b(n[ãa]o|sem)\s/i.test(mensagem);
