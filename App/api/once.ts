/**
 * Gives a function that creates a value when it is called for the first time, and returns the same value at each
 * later call.
 */
export function once<T>(make: () => T): () => T {
  let made: T | undefined;
  return () => (made ??= make());
}
