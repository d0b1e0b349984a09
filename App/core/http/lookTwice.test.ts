/*
 * Checks with fake timers when `lookTwice` looks again, and that a change of session cancels the
 * second look.
 */
import {session} from '../session/session';
import {lookTwice} from './lookTwice';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one new thing is looked for again when all systems know of it, but not for another student', async () => {
  const look = jest
    .fn<Promise<string | undefined>, []>()
    .mockResolvedValueOnce(undefined)
    .mockResolvedValue('slip');
  const found = lookTwice(look);
  // 100 ms short of `NEWS_MS`, so the second look must still be pending.
  await jest.advanceTimersByTimeAsync(1900);
  expect(look).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(100);
  expect(await found).toBe('slip');

  // Clears only the recorded calls. A second look would still give 'slip', so undefined proves
  // there was none.
  look.mockClear();
  look.mockResolvedValueOnce(undefined);
  const late = lookTwice(look);
  session.raise();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await late).toBeUndefined();
  expect(look).toHaveBeenCalledTimes(1);
});
