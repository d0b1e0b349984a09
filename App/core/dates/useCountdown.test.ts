/*
 * Drives the countdown with fake timers. `pass` moves clock and timers together, whereas
 * `setSystemTime` moves the clock alone, as happens while a phone sleeps. The last table checks
 * how durations are written.
 */
import {act, renderHook} from '@testing-library/react-native';

import {formatTime} from './formatTime';
import {useCountdown} from './useCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function pass(seconds: number) {
  // Goes second by second, so that React renders and runs its effects between two ticks.
  for (let second = 0; second < seconds; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
}

// The last number of each list is the tick that ends the run. From 1.5 the ticks give 0.5, then 0
// because the step is cut to what is left, then 0 again with the stop.
test.each([
  ['down to 0', {countStart: 3}, [2, 1, 0, 0]],
  ['from a fraction', {countStart: 1.5}, [0.5, 0, 0]],
  ['from below its limit', {countStart: -2}, [-2, -2]],
  ['up to its limit', {countStart: 0, countStop: 2, isIncrement: true}, [1, 2, 2]],
])('counts %s, then stops once', async (_, options, expected) => {
  const onCountStop = jest.fn();
  const {result} = await renderHook(() => useCountdown({...options, onCountStop}));
  await pass(2);
  // Nothing counts before the start, however much time has passed.
  expect(result.current[0]).toBe(options.countStart);
  await act(() => result.current[1].startCountdown());
  for (const count of expected) {
    await pass(1);
    expect(result.current[0]).toBe(count);
  }
  await pass(3);
  expect(onCountStop).toHaveBeenCalledTimes(1);
});

test('a reset stops and takes the start value of now', async () => {
  const {result, rerender} = await renderHook(
    ({countStart}: {countStart: number}) => useCountdown({countStart}),
    {
      initialProps: {countStart: 5},
    },
  );
  await act(() => result.current[1].startCountdown());
  await pass(2);
  await rerender({countStart: 9});
  // A new start value leaves a running count alone: 5 less two seconds is 3.
  expect(result.current[0]).toBe(3);
  await act(() => result.current[1].resetCountdown());
  await pass(2);
  expect(result.current[0]).toBe(9);
});

test('counts the time that has passed while the phone slept, and takes another value while it runs', async () => {
  const onCountStop = jest.fn();
  const {result} = await renderHook(() => useCountdown({countStart: 600, onCountStop}));
  const shown = () => result.current[0];
  await act(() => result.current[1].startCountdown());
  await pass(2);
  jest.setSystemTime(Date.now() + 60_000);
  await pass(1);
  // 2 + 60 + 1 seconds have passed, and 600 - 63 is 537.
  expect(shown()).toBe(537);

  await act(() => result.current[1].startCountdown(600));
  expect(shown()).toBe(600);
  await pass(1);
  expect(shown()).toBe(599);
  jest.setSystemTime(Date.now() + 3_600_000);
  await pass(1);
  // More than an hour is missing, so the count is held at 0 and the same tick ends the run.
  expect(shown()).toBe(0);
  expect(onCountStop).toHaveBeenCalledTimes(1);
  await act(() => result.current[1].resetCountdown(30));
  await pass(2);
  expect(shown()).toBe(30);
});

test.each([
  [undefined, '00:00:00'],
  [59.9, '00:00:59'],
  [3661, '01:01:01'],
  [360000, '100:00:00'],
])('writes %p seconds as a duration', (seconds, expected) => expect(formatTime(seconds)).toBe(expected));
