/*
 * Checks when an open video gets marked as seen, with fake timers in place of real seconds.
 */
import {act, renderHook} from '@testing-library/react-native';

import {useMarcarAposAssistir} from './useMarcarAposAssistir';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Marked at first, the student's marks, the seconds that the video stays open, and the calls of `marcar`. */
test.each<[string, boolean, boolean[], number, number]>([
  ['closed a second too early', false, [], 14, 0],
  ['open long enough, and longer', false, [], 40, 1],
  ['marked by the student meanwhile', false, [true], 15, 0],
  ['marked and unmarked again', false, [true, false], 15, 1],
  ['seen before, and unmarked', true, [false], 40, 0],
])('a video %s', async (_, flVisto, marcas, segundos, vezes) => {
  const marcar = jest.fn();
  const {rerender, unmount} = await renderHook((visto: boolean) => useMarcarAposAssistir(visto, marcar), {
    initialProps: flVisto,
  });
  // The student's marks all arrive before any time passes, so the last one is what the hook sees
  // when its time is up.
  for (const marca of marcas) await rerender(marca);
  await act(() => jest.advanceTimersByTime(segundos * 1000));
  await unmount();
  // Goes on after closing: with 14 seconds already counted, a timer that was still running would
  // reach 15 here and call `marcar`.
  jest.advanceTimersByTime(20_000);
  expect(marcar).toHaveBeenCalledTimes(vezes);
});
