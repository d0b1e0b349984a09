import {captureSession} from '@/core/session/captureSession';

/**
 * Thrown if the student has signed out or started another login. The code that catches this error stops and shows no
 * message.
 */
export class SessaoTrocada extends Error {}

export type Aguardar = <T>(answer: Promise<T>) => Promise<T>;

/**
 * Returns a function that waits for a promise like `await`, but throws `SessaoTrocada` if the student has meanwhile
 * signed out or started another login. Code with several requests in a row waits for each of them with this function.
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
