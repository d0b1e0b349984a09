/*
 * Plays Android's download manager through `mockPhone`. A test sets `state` or `start` and lets
 * fake time pass; the loop behind `downloads.fetch` reads the new state at its next look, every
 * 500 ms.
 */
import type {downloads as Downloads} from './downloads';
import {transferFailure} from './transferFailure';

const mockPhone = {
  startDownload: jest.fn(async (..._request: unknown[]) => 7),
  // Reads the variable at each call, so a test can change the answer in the middle of a download.
  downloadState: async () => state,
  removeDownload: jest.fn(async () => {}),
  readStart: async () => start,
};
jest.mock('./phoneFiles', () => ({phoneFiles: () => mockPhone}));

const {downloads} = jest.requireActual<{downloads: typeof Downloads}>('./downloads');

const running = {status: 'running', received: 0, total: -1, lastWrite: 0};
let state = running;
let start = '';

/**
 * Returns without waiting, because the download ends only when the test moves the clock. `end`
 * stays empty until then.
 */
function fetch(address = 'https://exemplo.invalid/aula.mp4') {
  const end: {text?: string} = {};
  downloads.fetch({address, path: '/Download/aula.mp4', title: 'Aula'}).then(
    () => (end.text = 'done'),
    (error: Error) => (end.text = error.message),
  );
  return end;
}

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the calls but keeps the implementations, so `startDownload` still gives 7.
  jest.clearAllMocks();
  state = running;
  start = 'ID3';
});
afterEach(() => jest.useRealTimers());

test('a large file may take its time as long as bytes come; after thirty silent seconds it is given up', async () => {
  const end = fetch();
  for (let second = 25; second <= 100; second += 25) {
    // On a slow line the count stands still, but the file grows.
    state = {...running, received: 65536, total: 10_000_000, lastWrite: second};
    await jest.advanceTimersByTimeAsync(25_000);
  }
  expect(end).toEqual({});

  // The last change was seen about 75.5 s after the start, so the thirty seconds run out within
  // this step.
  await jest.advanceTimersByTimeAsync(30_500);
  expect(end.text).toBe(transferFailure.silent);
  expect(mockPhone.removeDownload).toHaveBeenCalledWith(7);
});

test('once all bytes are there the phone may finish the file in peace', async () => {
  const end = fetch();
  state = {...running, received: 100, total: 100};
  // Twice the allowed silence passes, but each look renews `lastByte` while received equals total.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(end).toEqual({});
  state = {...state, status: 'done'};
  await jest.advanceTimersByTimeAsync(500);
  expect(end.text).toBe('done');
});

test('one that waits for a better line is given time, and one that the phone tries again only if it has begun', async () => {
  const end = fetch();
  for (const status of ['waiting', 'paused']) {
    // Both cases renew `lastByte`, as the status isn't 'running'; the paused one goes on only
    // because bytes have arrived.
    state = {...running, status, received: status === 'paused' ? 65536 : 0};
    await jest.advanceTimersByTimeAsync(60_000);
    expect(end).toEqual({});
  }
  // Without a byte a pause ends the download. `lastByte` was renewed 0.5 s ago, less than
  // `LATE_FAULT`, hence 'failed'.
  state = {...running, status: 'paused'};
  await jest.advanceTimersByTimeAsync(500);
  expect(end.text).toBe(transferFailure.failed);
  expect(mockPhone.removeDownload).toHaveBeenCalledWith(7);

  // The phone has waited in vain for the first byte.
  state = running;
  const silent = fetch();
  await jest.advanceTimersByTimeAsync(20_000);
  // The first look, at 0.5 s, set `lastByte`. At 20.5 s that is 20 s ago, more than the 15 s of
  // `LATE_FAULT`, hence 'silent'.
  state = {...running, status: 'paused'};
  await jest.advanceTimersByTimeAsync(500);
  expect(silent.text).toBe(transferFailure.silent);
});

test('a page that came in place of the file is no download', async () => {
  const end = fetch();
  start = '<!doctype html><title>Em manutenção</title>';
  // Android's 'done' isn't enough: `isSoundFile` must accept the file, too.
  state = {...running, status: 'done'};
  await jest.advanceTimersByTimeAsync(500);
  expect(end.text).toBe(transferFailure.otherThing);
  expect(mockPhone.removeDownload).toHaveBeenCalledWith(7);
});

test('a refused file is told in words that a student understands', async () => {
  const refused = fetch();
  state = {...running, status: 'failed'};
  await jest.advanceTimersByTimeAsync(500);
  expect(refused.text).toBe(transferFailure.failed);

  // Here the start itself fails, so there is no id to follow or remove, and `answerOr` turns the
  // error into 'failed'.
  mockPhone.startDownload.mockRejectedValueOnce(
    new Error('Can only download HTTP/HTTPS URIs: file:///data/a'),
  );
  const impossible = fetch('file:///data/a');
  await jest.advanceTimersByTimeAsync(0);
  expect(impossible.text).toBe(transferFailure.failed);
});

test('an address in capitals reaches the download manager as it takes it', () => {
  fetch(' HTTPS://exemplo.invalid/Aula.mp4');
  // Only the scheme is lowered: the capital in 'Aula' stays, as a server may tell paths apart by
  // case.
  expect(mockPhone.startDownload.mock.lastCall?.[0]).toBe('https://exemplo.invalid/Aula.mp4');
});
