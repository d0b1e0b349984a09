import {pause} from '../../basics/pause';
import {answerOr} from '../../basics/quietly';
import {phoneFiles} from './phoneFiles';
import {isSoundFile} from './soundFile';
import {TRANSFER_SILENCE, transferFailure} from './transferFailure';

export interface Download {
  address: string;
  headers?: Record<string, string>;
  /** In the public Downloads folder. No file may exist at this path yet. */
  path: string;
  /** For the notification that Android shows during the download. */
  title: string;
}

const LOOK_EVERY = 500;
/** Android reports most errors within 15 seconds, and gives up waiting for a server after 20. */
const LATE_FAULT = 15_000;

/** Android's download manager accepts "https:", but not "HTTPS:". */
const clean = (address: string) => address.trim().replace(/^https?:/i, scheme => scheme.toLowerCase());

type Outcome = keyof typeof transferFailure | 'done';

async function transfer({address, headers = {}, path, title}: Download): Promise<Outcome> {
  const phone = phoneFiles();
  const id = await phone.startDownload(clean(address), headers, path, title);
  const outcome = await follow(id, path);
  // Android would otherwise continue a failed download later, or keep a useless entry in its list.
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
    // If part of the file has arrived, Android resumes the download by itself.
    if (status === 'paused' && received <= 0) return Date.now() - lastByte < LATE_FAULT ? 'failed' : 'silent';
    // Android counts received bytes only in large steps, so the file's latest change counts as new data, too.
    const now = `${received} ${lastWrite}`;
    // Once all bytes have arrived, Android may take its time to finish the file.
    if (status !== 'running' || now !== seen || received === total) lastByte = Date.now();
    seen = now;
    if (Date.now() - lastByte >= TRANSFER_SILENCE) return 'silent';
  }
}

export const downloads = {
  /** The error's message is a text for the student. */
  async fetch(download: Download): Promise<void> {
    const outcome = await answerOr('failed', () => transfer(download));
    if (outcome !== 'done') throw new Error(transferFailure[outcome]);
  },
};
