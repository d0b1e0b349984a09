import {session} from '../../../core/session/session';

/** Another login has begun, or the user has left this one: whoever waited stops without a word. */
export class SessaoTrocada extends Error {}

export type Aguardar = <T>(answer: Promise<T>) => Promise<T>;

/** Gives a function to wait with: its answers count only as long as this session number is the current one. */
export const acompanharSessao =
  (sessionNumber = session.number()): Aguardar =>
  async answer => {
    const [result] = await Promise.allSettled([answer]);
    if (!session.isCurrent(sessionNumber)) throw new SessaoTrocada();
    if (result.status === 'rejected') throw result.reason;
    return result.value;
  };
