import {session} from './session';

/** How long it may take until the token service knows a new password. */
const LEARNING_MS = 5 * 60_000;

let running = 0;
let acceptedAt = -Infinity;
session.onRaise(() => (acceptedAt = -Infinity));

/** While `isRecent`, the token service may refuse the right password, which must not sign the student out. */
export const passwordChange = {
  async track<T>(change: () => Promise<T>): Promise<T> {
    running += 1;
    try {
      return await change();
    } finally {
      running -= 1;
    }
  },
  accepted: (): void => void (acceptedAt = Date.now()),
  isRecent: (): boolean => running > 0 || Date.now() < acceptedAt + LEARNING_MS,
};
