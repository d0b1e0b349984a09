/**
 * Collects `build(0)` to `build(count - 1)`; a count of 0 gives an empty array.
 */
export const repeat = <T>(count: number, build: (index: number) => T): T[] =>
  Array.from({length: count}, (_, index) => build(index));
