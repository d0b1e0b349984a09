export type BackHandlerFunction = () => boolean;

/**
 * The handlers that are called when the student goes back. Those of sheets and dialogs (`above`) are called before
 * those of screens, and within each group the latest is called first.
 */
export function backHandlers() {
  let above: BackHandlerFunction[] = [];
  let screens: BackHandlerFunction[] = [];
  return {
    add(handler: BackHandlerFunction, isAbove = false): () => void {
      // Creates a new function for each registration, so that a handler that is registered twice can be removed once.
      const entry = () => handler();
      if (isAbove) above = [entry, ...above];
      else screens = [entry, ...screens];
      return () => {
        above = above.filter(other => other !== entry);
        screens = screens.filter(other => other !== entry);
      };
    },
    /** Calls the handlers until one returns true. Gives false if none does. */
    press: (): boolean => [...above, ...screens].some(handler => handler()),
  };
}
