import {pause} from '../../basics/pause';
import {answerOr} from '../../basics/quietly';
import {phoneFiles} from './phoneFiles';
import {isSoundFile} from './soundFile';
import {TRANSFER_SILENCE, transferFailure} from './transferFailure';

export interface Download {
  address: string;
  headers?: Record<string, string>;
  /** Where the file is stored: a path in the public Downloads folder at which no file exists yet. */
  path: string;
  /** The title of the notification that Android shows during the download. */
  title: string;
}

const LOOK_EVERY = 500;
/**
 * The limit, in milliseconds, between two messages about a download that has failed before any data arrived. If it
 * failed earlier than this, the student reads that an error has occurred. If it failed later, the student reads that
 * the server didn't answer. Android reports most errors within 15 seconds, and gives up waiting for a server after 20
 * seconds.
 */
const LATE_FAULT = 15_000;

/** Android's download manager accepts "https:", but not "HTTPS:". */
const clean = (address: string) => address.trim().replace(/^https?:/i, scheme => scheme.toLowerCase());

type Outcome = keyof typeof transferFailure | 'done';

async function transfer({address, headers = {}, path, title}: Download): Promise<Outcome> {
  const phone = phoneFiles();
  const id = await phone.startDownload(clean(address), headers, path, title);
  const outcome = await follow(id, path);
  // Removes a failed download. Android would otherwise continue an interrupted one later, and keep a useless entry in
  // its list of downloads.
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
    // If part of the file has already arrived, Android resumes the download by itself. So the app gives up here only
    // if no data has arrived at all.
    if (status === 'paused' && received <= 0) return Date.now() - lastByte < LATE_FAULT ? 'failed' : 'silent';
    // Android reports the number of received bytes only in large steps. On a slow connection the time of the file's
    // latest change shows that data still arrives.
    const now = `${received} ${lastWrite}`;
    // Once all bytes have arrived, Android may take its time to finish the file. That time doesn't count as time
    // without data.
    if (status !== 'running' || now !== seen || received === total) lastByte = Date.now();
    seen = now;
    if (Date.now() - lastByte >= TRANSFER_SILENCE) return 'silent';
  }
}

/** Downloads files with Android's own download manager. */
export const downloads = {
  /** Rejects if the file doesn't arrive. The error's message is a text for the student. */
  async fetch(download: Download): Promise<void> {
    const outcome = await answerOr('failed', () => transfer(download));
    if (outcome !== 'done') throw new Error(transferFailure[outcome]);
  },
};
