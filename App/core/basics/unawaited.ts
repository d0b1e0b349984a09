/**
 * Prevents an "unhandled rejection" error if nobody waits for the promise and it fails. A caller that does wait still
 * gets the failure.
 */
export function unawaited<T>(write: Promise<T>): Promise<T> {
  write.catch(() => undefined);
  return write;
}
