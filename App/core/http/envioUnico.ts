import {naSessao} from '../session/naSessao';
import {isDecidido} from './isDecidido';
import type {ApiResponse} from './types';

export interface Envio {
  /** Tells one thing that is sent from another. */
  chave: string;
  enviar: () => Promise<ApiResponse>;
  /** Looks whether the server has it; nothing where it doesn't tell. */
  procurar: () => Promise<boolean | undefined>;
  /** By default any good answer accepts it; some back ends refuse with status 200. */
  isAceito?: (answer: ApiResponse) => boolean;
}

/**
 * For what must not arrive twice. An answer may get lost: then the server's own record counts, and a further try looks
 * there first, since what was sent can still be on its way. Make one for each form.
 */
export function envioUnico() {
  const perdidos = new Set<string>();

  return async ({chave, enviar, procurar, isAceito = ({ok}) => ok}: Envio) => {
    const isCurrent = naSessao();
    if (perdidos.has(chave)) {
      const chegou = await procurar();
      if (chegou) perdidos.delete(chave);
      if (chegou !== false || !isCurrent()) return {flEnviado: chegou === true};
    }
    const answer = await enviar();
    if (!isDecidido(answer)) perdidos.add(chave);
    // After a lost answer a refusal can mean that the first one has arrived. The next student's record tells nothing.
    const flEnviado = isAceito(answer) || (perdidos.has(chave) && isCurrent() && (await procurar()) === true);
    if (flEnviado) perdidos.delete(chave);
    return {flEnviado, answer};
  };
}
