import {pause} from '../../dates/pause';
import {phoneFiles} from './phoneFiles';
import {answerOr} from '../quietly';
import {isSoundFile} from './soundFile';
import {TRANSFER_SILENCE, transferFailure} from './transferFailure';

export interface Download {
  address: string;
  headers?: Record<string, string>;
  /** A free place in the public Downloads folder. */
  path: string;
  /** Of the phone's notification. */
  title: string;
}

const LOOK_EVERY = 500;
/** Most faults show at once. The phone itself gives up a silent server after 20 seconds, before `TRANSFER_SILENCE`. */
const LATE_FAULT = 15_000;

/** The download manager knows the schemes in small letters only. */
const clean = (address: string) => address.trim().replace(/^https?:/i, scheme => scheme.toLowerCase());

type Outcome = keyof typeof transferFailure | 'done';

async function transfer({address, headers = {}, path, title}: Download): Promise<Outcome> {
  const phone = phoneFiles();
  const id = await phone.startDownload(clean(address), headers, path, title);
  const outcome = await follow(id, path);
  // The phone goes on with one that it has paused, and its list would keep one that is no use.
  if (outcome !== 'done') await phone.removeDownload(id);
  return outcome;
}

async function follow(id: number, path: string): Promise<Outcome> {
  let seen = '';
  let lastByte = Date.now();
  for (;;) {
    await pause(LOOK_EVERY);
    const {status, received, total, lastWrite} = await phoneFiles().downloadState(id, path);
    if (status === 'done') return (await isSoundFile(path)) ? 'done' : 'otherThing';
    if (status === 'failed') return 'failed';
    // What has begun to arrive goes on from there.
    if (status === 'paused' && received <= 0) return Date.now() - lastByte < LATE_FAULT ? 'failed' : 'silent';
    // Bytes are counted in large steps, too large for a slow line; the time of the file tells of each.
    const now = `${received} ${lastWrite}`;
    // With all of them there, the phone may finish the file in peace.
    if (status !== 'running' || now !== seen || received === total) lastByte = Date.now();
    seen = now;
    if (Date.now() - lastByte >= TRANSFER_SILENCE) return 'silent';
  }
}

/** Files that the phone's own download manager fetches. */
export const downloads = {
  /** Rejects with a text for the person when the file doesn't arrive. */
  async fetch(download: Download): Promise<void> {
    const outcome = await answerOr('failed', () => transfer(download));
    if (outcome !== 'done') throw new Error(transferFailure[outcome]);
  },
};
