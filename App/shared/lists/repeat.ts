/** Calls `build` with each number from 0 to `count - 1` and returns the results. */
export const repeat = <T>(count: number, build: (index: number) => T): T[] =>
  Array.from({length: count}, (_, index) => build(index));
