export function quietly(call: () => unknown): void {
  void answerOr(undefined, call);
}

export async function answerOr<T>(fallback: T, call: () => T | Promise<T>): Promise<T> {
  try {
    return await call();
  } catch {
    return fallback;
  }
}
