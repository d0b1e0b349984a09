/** Calls a vendor's library whose failure is nobody's business. */
export function quietly(call: () => unknown): void {
  void answerOr(undefined, call);
}

/** What a vendor's library answers, or `fallback` when it fails. */
export async function answerOr<T>(fallback: T, call: () => T | Promise<T>): Promise<T> {
  try {
    return await call();
  } catch {
    return fallback;
  }
}
