/*
 * Fetches the whole file in one request and keeps its bytes in `norvelPort.files` under the path.
 * Failures are told in the same texts as on the phone.
 */
import {raw} from '../../http/path';
import {sendRequest} from '../../http/sendRequest';
import type {Download} from './downloads';
import {norvelPort, record} from '../norvelPort';
import {files} from './files';
import {TRANSFER_SILENCE, transferFailure} from './transferFailure';

export const downloads = {
  async fetch({address, headers, path, title}: Download): Promise<void> {
    record('downloads', 'fetch', address, {headers, path, title});
    if (!/^https?:/i.test(address.trim())) throw new Error(transferFailure.failed);
    const {ok, data, problem} = await sendRequest({
      method: 'GET',
      address: raw(address.trim()),
      headers,
      responseType: 'arraybuffer',
      timeout: TRANSFER_SILENCE,
    });
    if (!ok) throw new Error(problem === 'TIMEOUT_ERROR' ? transferFailure.silent : transferFailure.failed);
    // An answer without data becomes an empty file. The bytes must be stored before the check,
    // which is given only the path.
    norvelPort.files[path] = new Uint8Array(data ?? new ArrayBuffer());
    if (!(await files.isSound(path))) throw new Error(transferFailure.otherThing);
  },
};
