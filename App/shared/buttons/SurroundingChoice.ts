import {createContext, useContext} from 'react';

interface Choice {
  checked: boolean;
  onPress?: () => void;
}

export const SurroundingChoice = createContext<Choice | null>(null);

/** In an option that isn't selected yet, a touch on a link or picture selects the option instead. */
export function useSurroundingChoice(): (() => void) | undefined {
  const choice = useContext(SurroundingChoice);
  return choice?.checked ? undefined : choice?.onPress;
}
