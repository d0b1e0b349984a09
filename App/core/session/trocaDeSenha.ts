import {session} from './session';

/** Longer than the token service needs to learn of a new password. */
const DEMORA_MS = 5 * 60_000;

let emCurso = 0;
let aceitaEm = -Infinity;
session.onRaise(() => (aceitaEm = -Infinity));

/** While the student changes the password in the app, and a little longer, the token service refuses the right one. */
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
