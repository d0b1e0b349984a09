/** A web page can't find out whether a screen reader is on. */
export const screenReader = {
  watch: (): (() => void) => () => undefined,
};
