import {createContext, useContext} from 'react';

interface Choice {
  checked: boolean;
  onPress?: () => void;
}

export const SurroundingChoice = createContext<Choice | null>(null);

/**
 * Makes a touch on a link or picture select the checkbox or radio option that contains it.
 *
 * - While that option isn't selected, returns a function that selects it. The link or picture calls this function
 *   instead of doing what it usually does.
 * - Returns undefined if there is no such option, or if it is already selected or disabled. The link or picture then
 *   does what it usually does.
 */
export function useSurroundingChoice(): (() => void) | undefined {
  const choice = useContext(SurroundingChoice);
  return choice?.checked ? undefined : choice?.onPress;
}
