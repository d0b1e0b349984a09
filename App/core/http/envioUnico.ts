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
 * For what must not arrive twice. An answer may get lost: then the server's own record counts, and a further try looks
 * there first, since what was sent can still be on its way. Make one for each form.
 */
export function envioUnico() {
  let perdido: string | undefined;
  return async ({chave, enviar, procurar}: Envio): Promise<{flEnviado: boolean; resposta?: unknown}> => {
    if (perdido === chave) {
      const chegou = await procurar();
      if (chegou) perdido = undefined;
      if (chegou !== false) return {flEnviado: chegou === true};
    }
    const answer = await enviar();
    if (!isDecidido(answer)) perdido = chave;
    // After a lost answer a refusal can mean that the first one has arrived.
    const flEnviado = answer.ok || (perdido === chave && (await procurar()) === true);
    if (flEnviado) perdido = undefined;
    return {flEnviado, resposta: answer.data};
  };
}
