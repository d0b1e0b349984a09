import {isRegistro} from '../../../../core/http/registros';
import {isTexto} from '../../../../core/texts/values';

interface Resposta {
  message?: unknown;
  data?: unknown;
}

/** The university's own words after an upload, which also tell of a refusal. They stand in one of two places. */
export function mensagemDoEnvio(resposta: unknown): string | undefined {
  if (!isRegistro(resposta)) return undefined;
  const {message, data} = resposta as Resposta;
  return isTexto(message) ? message : mensagemDoEnvio(data);
}

/** Whether these words tell that the university has the documents. */
export const isRecebido = (mensagem = ''): boolean =>
  /sucesso|enviad|recebid/i.test(mensagem) && !/(^|\s)não\s/i.test(mensagem);
