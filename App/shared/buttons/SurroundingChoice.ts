import {createContext, useContext} from 'react';

interface Choice {
  checked: boolean;
  onPress?: () => void;
}

export const SurroundingChoice = createContext<Choice | null>(null);

/**
 * For content within a checkbox or radio option that handles touches itself, such as a text with links. Returns a
 * function that selects the surrounding option; call it instead of the usual action. Returns undefined if there is no
 * such option, or if it is already selected or disabled. A touch then does what it usually does.
 */
export function useSurroundingChoice(): (() => void) | undefined {
  const choice = useContext(SurroundingChoice);
  return choice?.checked ? undefined : choice?.onPress;
}
