export type BackHandlerFunction = () => boolean;

export function backHandlers() {
  let above: BackHandlerFunction[] = [];
  let screens: BackHandlerFunction[] = [];
  return {
    add(handler: BackHandlerFunction, isAbove = false): () => void {
      // A new function each time, so that a handler that is registered twice can be removed once.
      const entry = () => handler();
      if (isAbove) above = [entry, ...above];
      else screens = [entry, ...screens];
      return () => {
        above = above.filter(other => other !== entry);
        screens = screens.filter(other => other !== entry);
      };
    },
    press: (): boolean => [...above, ...screens].some(handler => handler()),
  };
}
