import {answerOr} from '../../basics/quietly';
import {fitsName} from './fileStart';
import {phoneFiles} from './phoneFiles';

/** A file that the app isn't allowed to read counts as sound. */
export async function isSoundFile(path: string): Promise<boolean> {
  const start = await answerOr(undefined, () => phoneFiles().readStart(path));
  return start === undefined || fitsName(path, start);
}
