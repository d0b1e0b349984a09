import type {HttpRequest} from './types';

/** For requests that keep the student waiting, such as the sign-in. */
export const WAITED_FOR = {silence: 20_000} as const;

const SLOW_SERVER_MS = 60_000;
/** The requests whose last answer was late or missing, and the servers whose last one was late. */
const slow = new Set<string>();

/** A dead connection is given up after `silence`. The next try waits longer, or a slow server would let nobody in. */
export function deadline({method, baseURL, address, silence, timeout = 100_000}: HttpRequest) {
  const server = String(baseURL);
  // Without its ids, or each question of an exam could need a second try on a slow server.
  const route = `${method} ${server}${address}`.replace(/\d+/g, '');
  const usual = silence ?? timeout;
  const limit = silence && (slow.has(route) || slow.has(server)) ? SLOW_SERVER_MS : usual;

  const controller = new AbortController();
  const abort = () => controller.abort();
  let isLate = false;
  let timer: ReturnType<typeof setTimeout>;
  const restart = () => {
    clearTimeout(timer);
    timer = setTimeout(() => {
      isLate = true;
      if (limit > usual) timer = setTimeout(abort, limit - usual);
      else abort();
    }, usual);
  };
  restart();

  return {
    limit,
    signal: controller.signal,
    restart,
    abort,
    end(hasAnswer: boolean) {
      clearTimeout(timer);
      if (!silence || !(isLate || hasAnswer)) return;
      for (const name of hasAnswer ? [route, server] : [route]) slow[isLate ? 'add' : 'delete'](name);
    },
  };
}
