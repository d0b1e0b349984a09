/*
 * Checks the three ways in which `waitInFront` ends, with fake timers and `norvelPort.foreground`
 * to move the app behind.
 */
import {norvelPort} from '../norvelPort';
import {waitInFront} from './waitInFront';

const WAIT_MS = 3000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  // The state of the foreground outlives a test, so the app is brought back to the front.
  norvelPort.foreground?.(true);
});

test('a wait ends when its time is over, or as soon as the app goes behind, where no timer runs', () => {
  const ended: string[] = [];
  waitInFront(WAIT_MS, () => ended.push('in front'));
  jest.advanceTimersByTime(WAIT_MS - 1);
  expect(ended).toEqual([]);
  jest.advanceTimersByTime(1);

  waitInFront(WAIT_MS, () => ended.push('left'));
  norvelPort.foreground?.(false);
  // No time has passed since the second wait began, so only the departure can have ended it.
  expect(ended).toEqual(['in front', 'left']);

  // The app is still behind, so the action runs at once; the time that then passes must not run it
  // again.
  waitInFront(WAIT_MS, () => ended.push('behind'));
  jest.advanceTimersByTime(WAIT_MS);
  expect(ended).toEqual(['in front', 'left', 'behind']);
});
