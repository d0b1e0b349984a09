/** For calls that keep the student from everything else: they give up after so much silence. */
export const WAITED_FOR = {silence: 20_000} as const;

/** Aborts `signal` when the time has passed since the start or the last `restart`. */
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
