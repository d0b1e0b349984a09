/**
 * Options for requests that the student has to wait for before anything else is possible, such as the sign-in. Such a
 * request is given up when no data has arrived for 20 seconds.
 */
export const WAITED_FOR = {silence: 20_000} as const;

/**
 * Creates a timeout: the `signal` that it returns is aborted after the given milliseconds. `restart` starts the time
 * again from zero.
 */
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
