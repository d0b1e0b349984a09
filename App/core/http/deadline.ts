/**
 * Options for requests that the student has to wait for before anything else is possible, such as the sign-in. They
 * are given up after 20 seconds without any data.
 */
export const WAITED_FOR = {silence: 20_000} as const;

/** Aborts `signal` after the given time. `restart` lets the time begin anew. */
export function deadline(milliseconds: number) {
  const controller = new AbortController();
  const start = () => setTimeout(() => controller.abort(), milliseconds);
  let timer = start();
  const stop = () => clearTimeout(timer);
  const restart = () => {
    stop();
    timer = start();
  };
  return {signal: controller.signal, restart, stop, abort: () => controller.abort()};
}
