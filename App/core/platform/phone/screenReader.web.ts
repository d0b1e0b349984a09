/** A page can't tell whether a screen reader reads it. */
export const screenReader = {
  watch: (): (() => void) => () => undefined,
};
