export type BackHandlerFunction = () => boolean;

/** Who is asked when the student goes back: what lies above the screens first, then whoever came last. */
export function backHandlers() {
  let above: BackHandlerFunction[] = [];
  let screens: BackHandlerFunction[] = [];
  return {
    add(handler: BackHandlerFunction, isAbove = false): () => void {
      // An entry of its own, so that one function can be registered twice.
      const entry = () => handler();
      if (isAbove) above = [entry, ...above];
      else screens = [entry, ...screens];
      return () => {
        above = above.filter(other => other !== entry);
        screens = screens.filter(other => other !== entry);
      };
    },
    /** False when no handler took it. */
    press: (): boolean => [...above, ...screens].some(handler => handler()),
  };
}
