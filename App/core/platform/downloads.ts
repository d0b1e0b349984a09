import BlobUtil from 'react-native-blob-util';

import {deadline} from '../http/deadline';
import {answerOr} from './quietly';
import {TRANSFER_SILENCE, transferFailure} from './transferFailure';

export interface Download {
  address: string;
  headers?: Record<string, string>;
  /** A free place in the public Downloads folder. */
  path: string;
  /** Of the phone's notification. */
  title: string;
}

const lastWrite = (path: string) => answerOr(0, async () => (await BlobUtil.fs.stat(path)).lastModified);

/** Files that the phone's own download manager fetches. */
export const downloads = {
  /** Rejects with a text for the person when the file doesn't arrive. */
  async fetch({address, headers = {}, path, title}: Download): Promise<void> {
    // Any other scheme ends the app within the download manager.
    if (!/^https?:/i.test(address.trim())) throw new Error(transferFailure.failed);

    // The download manager reads the path as part of an address.
    const target = path.replace(/[%#]/g, encodeURIComponent);
    const transfer = BlobUtil.config({
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        mediaScannable: true,
        title,
        path: target,
      },
    }).fetch('GET', address.trim(), headers);

    const line = deadline(TRANSFER_SILENCE);
    let seen = '';
    transfer.progress({interval: 500}, async (received, total) => {
      // Bytes are counted in large steps, too large for a slow line; the time of the file tells of each.
      const now = `${received} ${await lastWrite(path)}`;
      if (now !== seen) line.restart();
      if (received === total) line.stop();
      seen = now;
    });
    const silence = new Promise<never>((_, reject) => {
      line.signal.addEventListener('abort', () => {
        transfer.cancel();
        reject(new Error(transferFailure.silent));
      });
    });

    try {
      await Promise.race([transfer, silence]);
    } catch (error) {
      if (line.signal.aborted) throw error;
      // The library looks for the file by the encoded path and reports it missing.
      if (target === path || !(await BlobUtil.fs.exists(path))) throw new Error(transferFailure.failed);
    } finally {
      line.stop();
    }
  },
};
