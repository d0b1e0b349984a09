/*
 * Drives a download through a fake `react-native-blob-util`. The tests call `progress` and `end`
 * themselves, as the phone would, and fake timers let the silence pass. Each `fetch` puts its own
 * functions into `mockPhone`, so these act on the latest transfer.
 */
import BlobUtil from 'react-native-blob-util';

import type {downloads as Downloads} from './downloads';
import {transferFailure} from './transferFailure';

/**
 * Jest lets a mock factory use this outer variable because its name begins with `mock`.
 */
const mockPhone = {
  files: new Set<string>(),
  progress: (_received: number, _total: number) => {},
  end: (_error?: Error) => {},
  cancel: jest.fn(),
};

jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    config: jest.fn(() => ({
      fetch: () => {
        const transfer = new Promise<void>((resolve, reject) => {
          mockPhone.end = error => (error ? reject(error) : resolve());
        });
        return Object.assign(transfer, {
          progress: (_: object, listener: typeof mockPhone.progress) => (mockPhone.progress = listener),
          cancel: mockPhone.cancel,
        });
      },
    })),
    fs: {
      exists: async (path: string) => mockPhone.files.has(path),
      // The file's time stands still here, so only the received count can show new data.
      stat: async () => ({lastModified: 1}),
    },
  },
}));

const {downloads} = jest.requireActual<{downloads: typeof Downloads}>('./downloads');
const fetch = (path = '/Download/aula.mp4', address = 'https://exemplo.invalid/aula.mp4') =>
  downloads.fetch({address, path, title: 'aula.mp4'});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a large file may take its time as long as bytes come; after six silent seconds it is given up', async () => {
  const result = fetch().catch((error: Error) => error.message);
  for (let received = 1; received <= 10; received++) {
    // Ten steps of 5 s make 50 s in all, but each new count restarts the deadline.
    await jest.advanceTimersByTimeAsync(5000);
    mockPhone.progress(received, 100);
  }
  await jest.advanceTimersByTimeAsync(5900);
  expect(mockPhone.cancel).not.toHaveBeenCalled();

  // The same count again is no news: `now` equals `seen`, so the deadline runs on and passes at
  // 5.9 + 0.2 = 6.1 s.
  mockPhone.progress(10, 100);
  await jest.advanceTimersByTimeAsync(200);
  expect(mockPhone.cancel).toHaveBeenCalledTimes(1);
  expect(await result).toBe(transferFailure.silent);
});

test('once all bytes are there the phone may finish the file in peace', async () => {
  mockPhone.cancel.mockClear();
  const result = fetch();
  // Received equals total, which stops the deadline, so the 20 silent seconds that follow cancel
  // nothing.
  mockPhone.progress(100, 100);
  await jest.advanceTimersByTimeAsync(20000);
  mockPhone.end();
  await result;
  expect(mockPhone.cancel).not.toHaveBeenCalled();
});

test('a name with "#" and "%" survives the way to the download manager', async () => {
  const path = '/Download/Lista #2 50%.pdf';
  const result = fetch(path);
  expect(BlobUtil.config).toHaveBeenLastCalledWith({
    addAndroidDownloads: expect.objectContaining({path: '/Download/Lista %232 50%25.pdf'}),
  });
  // The file lies under the plain path, while the library was given the encoded one. As `exists`
  // finds it, the error is dropped.
  mockPhone.files.add(path);
  mockPhone.end(new Error('the file does not downloaded to destination'));
  await expect(result).resolves.toBeUndefined();
});

test('a refused file is told in words that a student understands', async () => {
  const result = fetch();
  mockPhone.end(new Error('Download manager failed to download from https://exemplo.invalid/?token=1'));
  await expect(result).rejects.toThrow(transferFailure.failed);
  await expect(fetch('/Download/a', 'file:///data/a')).rejects.toThrow(transferFailure.failed);
});
