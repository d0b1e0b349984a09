import {createContext, useContext} from 'react';

interface Choice {
  checked: boolean;
  onPress?: () => void;
}

export const SurroundingChoice = createContext<Choice | null>(null);

/** Chooses the option that a text belongs to. Nothing for one that is chosen, or can't be, where a touch does as usual. */
export function useSurroundingChoice(): (() => void) | undefined {
  const choice = useContext(SurroundingChoice);
  return choice?.checked ? undefined : choice?.onPress;
}
