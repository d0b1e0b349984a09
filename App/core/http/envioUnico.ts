import {isDecidido} from './isDecidido';
import type {ApiResponse} from './types';

export interface Envio {
  /** Tells one thing that is sent from another. */
  chave: string;
  enviar: () => Promise<ApiResponse>;
  /** Looks whether the server has it; nothing where it doesn't tell. */
  procurar: () => Promise<boolean | undefined>;
}

/**
 * For what must not arrive twice. An answer may get lost: then the server's own record counts, and while that can't be
 * read either, a further try looks there first. Make one for each form.
 */
export function envioUnico() {
  let incerto: string | undefined;
  return async ({chave, enviar, procurar}: Envio): Promise<{flEnviado: boolean; resposta?: unknown}> => {
    const conferir = async () => {
      const chegou = await procurar();
      incerto = chegou === undefined ? chave : undefined;
      return {flEnviado: chegou === true};
    };
    if (incerto === chave) {
      const conferido = await conferir();
      if (conferido.flEnviado || incerto) return conferido;
    }
    const answer = await enviar();
    const {flEnviado} = isDecidido(answer) ? {flEnviado: answer.ok} : await conferir();
    return {flEnviado, resposta: answer.data};
  };
}
