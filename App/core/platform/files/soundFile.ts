import {answerOr} from '../quietly';
import {fitsName} from './fileStart';
import {phoneFiles} from './phoneFiles';

/** Whether a file on the phone can be what its name says. One that the phone keeps from the app is believed. */
export async function isSoundFile(path: string): Promise<boolean> {
  const start = await answerOr(undefined, () => phoneFiles().readStart(path));
  return start === undefined || fitsName(path, start);
}
