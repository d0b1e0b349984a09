/** Prevents an "unhandled rejection". Whoever waits for the promise still gets the failure. */
export function unawaited<T>(write: Promise<T>): Promise<T> {
  write.catch(() => undefined);
  return write;
}
