import {naSessao} from '../../../core/session/naSessao';

/** Another login has begun, or the user has left this one: whoever waited stops without a word. */
export class SessaoTrocada extends Error {}

export type Aguardar = <T>(answer: Promise<T>) => Promise<T>;

/** For chains of many waits: gives a function to wait with, whose answers count only as long as the session is the same. */
export function acompanharSessao(): Aguardar {
  const isCurrent = naSessao();
  return async answer => {
    const [result] = await Promise.allSettled([answer]);
    if (!isCurrent()) throw new SessaoTrocada();
    if (result.status === 'rejected') throw result.reason;
    return result.value;
  };
}
