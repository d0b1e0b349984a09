/** Calls a library and ignores its failure. */
export function quietly(call: () => unknown): void {
  void answerOr(undefined, call);
}

/** Calls a library and gives its answer, or `fallback` if it fails. */
export async function answerOr<T>(fallback: T, call: () => T | Promise<T>): Promise<T> {
  try {
    return await call();
  } catch {
    return fallback;
  }
}
