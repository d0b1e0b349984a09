import {session} from './session';

/** How long the token service may take to learn of a new password. */
const DEMORA_MS = 5 * 60_000;

let emCurso = 0;
let aceitaEm = -Infinity;
session.onRaise(() => (aceitaEm = -Infinity));

/**
 * Tells whether the student is changing the password in the app or did so in the last five minutes. During that time
 * the token service may refuse the new password although it is right, so a refusal must not sign the student out.
 */
export const trocaDeSenha = {
  async acompanhar<T>(troca: () => Promise<T>): Promise<T> {
    emCurso += 1;
    try {
      return await troca();
    } finally {
      emCurso -= 1;
    }
  },
  aceita: (): void => void (aceitaEm = Date.now()),
  isRecente: (): boolean => emCurso > 0 || Date.now() < aceitaEm + DEMORA_MS,
};
