import {captureSession} from '../../../core/session/captureSession';

/** Thrown if another login has begun or the student has left this one. Whoever catches it stops without a message. */
export class SessaoTrocada extends Error {}

export type Aguardar = <T>(answer: Promise<T>) => Promise<T>;

/**
 * Gives a function that waits for a promise, and throws `SessaoTrocada` if another login has begun meanwhile or the
 * student has signed out. A function with many waits uses it for each of them.
 */
export function acompanharSessao(): Aguardar {
  const isCurrent = captureSession();
  return async answer => {
    const [result] = await Promise.allSettled([answer]);
    if (!isCurrent()) throw new SessaoTrocada();
    if (result.status === 'rejected') throw result.reason;
    return result.value;
  };
}
