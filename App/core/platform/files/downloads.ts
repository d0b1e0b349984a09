import {phoneFiles} from './phoneFiles';
import {answerOr} from '../quietly';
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
const pause = () => new Promise(resolve => setTimeout(resolve, LOOK_EVERY));

/** The download manager knows the schemes in small letters only. */
const clean = (address: string) => address.trim().replace(/^https?:/i, scheme => scheme.toLowerCase());

async function transfer({
  address,
  headers = {},
  path,
  title,
}: Download): Promise<keyof typeof transferFailure | 'done'> {
  const phone = phoneFiles();
  const id = await phone.startDownload(clean(address), headers, path, title);
  let seen = '';
  let lastByte = Date.now();
  for (;;) {
    await pause();
    const {status, received, total, lastWrite} = await phone.downloadState(id, path);
    if (status !== 'running') return status;
    // Bytes are counted in large steps, too large for a slow line; the time of the file tells of each.
    const now = `${received} ${lastWrite}`;
    // With all of them there, the phone may finish the file in peace.
    if (now !== seen || received === total) lastByte = Date.now();
    seen = now;
    if (Date.now() - lastByte < TRANSFER_SILENCE) continue;
    await phone.removeDownload(id);
    return 'silent';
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
