import {setStringAsync} from 'expo-clipboard';

import {answerOr} from '../../basics/quietly';

export const clipboard = {
  /** Copies the text. Gives false if the phone refuses. */
  write: (text: string): Promise<boolean> => answerOr(false, () => setStringAsync(text)),
};
