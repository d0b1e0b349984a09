/*
 * Logs the text for browser tests and then writes it to the browser's clipboard, unless a test has
 * set `clipboard` to false.
 */
import {answerOr} from '../../basics/quietly';
import {norvelPort, record} from '../norvelPort';

export const clipboard = {
  async write(text: string): Promise<boolean> {
    record('clipboard', 'write', text);
    if (norvelPort.values.clipboard === false) return false;
    return answerOr(false, async () => {
      await navigator.clipboard.writeText(text);
      return true;
    });
  },
};
