/** Few callers wait for a write: its failure reaches those who do, and is no unhandled rejection for the others. */
export function unawaited<T>(write: Promise<T>): Promise<T> {
  write.catch(() => undefined);
  return write;
}
