/** What `build` gives for each position from 0 up to `count`. */
export const repeat = <T>(count: number, build: (index: number) => T): T[] =>
  Array.from({length: count}, (_, index) => build(index));
