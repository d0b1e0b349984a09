/** For requests that keep the student waiting, such as the sign-in. */
export const WAITED_FOR = {silence: 20_000} as const;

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
