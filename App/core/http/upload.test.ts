import {type AxiosRequestConfig, CanceledError} from 'axios';

import {path} from './path';
import {sendRequest} from './sendRequest';
import type {UploadProgress} from './types';

const TIMEOUT = 100;
const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));
// With the test's own clock, a busy machine can't make a piece late.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Node hands a whole body to the system at once. This mock takes it piece by piece, as a phone does. */
let pieces = 0;
jest.mock('axios', () => {
  const actual = jest.requireActual('axios');
  (actual.default ?? actual).defaults.adapter = (config: AxiosRequestConfig) => mockLine(config);
  return actual;
});
async function mockLine(config: AxiosRequestConfig) {
  const aborted = new Promise((_, reject) => {
    config.signal?.addEventListener?.('abort', () => reject(new CanceledError()));
  });
  const sending = async () => {
    for (let piece = 1; piece <= pieces; piece += 1) {
      await wait(TIMEOUT - 1);
      config.onUploadProgress?.({loaded: piece, total: 6, bytes: 1, lengthComputable: true});
    }
    if (pieces < 6) await aborted;
    return {status: 200, statusText: '', data: '', headers: {}, config};
  };
  return Promise.race([sending(), aborted]);
}

test.each([
  ['an upload arrives however long it takes', 6, {body: new FormData()}, {ok: true, problem: null}],
  [
    'an upload fails when the line falls silent',
    3,
    {body: new FormData()},
    {ok: false, problem: 'TIMEOUT_ERROR'},
  ],
  ['a file within JSON arrives too', 6, {body: {file: 'AAAA'}, holdsFile: true}, {ok: true, problem: null}],
  ['so does whatever only silence ends', 6, {body: {a: 1}, silence: TIMEOUT}, {ok: true, problem: null}],
  ['silence ends it', 3, {body: {a: 1}, silence: TIMEOUT}, {ok: false, problem: 'TIMEOUT_ERROR'}],
])('%s', async (_, sent, upload, expected) => {
  pieces = sent;
  const progress: UploadProgress[] = [];
  const call = sendRequest({
    method: 'POST',
    address: path`http://localhost/upload`,
    ...upload,
    timeout: TIMEOUT,
    onUploadProgress: step => progress.push(step),
  });
  await jest.advanceTimersByTimeAsync(10 * TIMEOUT);
  expect(await call).toMatchObject(expected);
  expect(progress.at(-1)).toEqual({loaded: sent, total: 6});
});
