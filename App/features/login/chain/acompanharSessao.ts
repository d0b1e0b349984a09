import {captureSession} from '@/core/session/captureSession';

/** The student has signed out or started another login: whoever catches this stops without a message. */
export class SessaoTrocada extends Error {}

export type Aguardar = <T>(answer: Promise<T>) => Promise<T>;

export function acompanharSessao(): Aguardar {
  const isCurrent = captureSession();
  return async answer => {
    const [result] = await Promise.allSettled([answer]);
    if (!isCurrent()) throw new SessaoTrocada();
    if (result.status === 'rejected') throw result.reason;
    return result.value;
  };
}
