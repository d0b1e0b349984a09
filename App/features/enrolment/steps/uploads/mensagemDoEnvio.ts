import {isRecord} from '@/core/basics/recordsOf';
import {isText} from '@/core/texts/values';

interface Resposta {
  message?: unknown;
  data?: unknown;
}

/**
 * The university's message after an upload, which can also be a refusal. The answer contains it as `message`,
 * sometimes inside an object named `data`.
 */
export function mensagemDoEnvio(resposta: unknown): string | undefined {
  if (!isRecord(resposta)) return undefined;
  const {message, data} = resposta as Resposta;
  return isText(message) ? message : mensagemDoEnvio(data);
}

/** Whether the message says that the university has received the documents. */
export const isRecebido = (mensagem = ''): boolean =>
  /sucesso|enviad|recebid/i.test(mensagem) && !/(^|\s)não\s/i.test(mensagem);
