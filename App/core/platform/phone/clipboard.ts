import {setStringAsync} from 'expo-clipboard';

import {answerOr} from '../quietly';

export const clipboard = {
  /** Tells whether the text is on the clipboard now. */
  write: (text: string): Promise<boolean> => answerOr(false, () => setStringAsync(text)),
};
