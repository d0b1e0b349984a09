/*
 * Puts text on the phone's clipboard, with false as the answer if that fails.
 */
import {setStringAsync} from 'expo-clipboard';

import {answerOr} from '../../basics/quietly';

export const clipboard = {
  write: (text: string): Promise<boolean> => answerOr(false, () => setStringAsync(text)),
};
