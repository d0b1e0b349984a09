/*
 * Tests the hooks that act after a time: polling, waiting and reloading after a save. Fake timers
 * replace the clock, and `pass` moves it on inside `act`. A small navigation object plays the
 * screen: setting `isFocused` covers or uncovers it, and calling the listeners in `focused`
 * reports the student's return to it. Leaving the app and coming back goes through
 * `norvelPort.foreground`.
 */
import {NavigationContext, type NavigationProp, type ParamListBase} from '@react-navigation/native';
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';

import {norvelPort} from '../platform/norvelPort';
import {foreground} from '../platform/phone/foreground';
import {session} from '../session/session';
import {announceSave, useReloadAfterSave} from './useReloadAfterSave';
import {usePolling} from './usePolling';
import {useWait} from './useWait';

let isFocused = true;
const focused = new Set<() => void>();
const navigation = {
  isFocused: () => isFocused,
  addListener: (_: 'focus', listener: () => void) => {
    focused.add(listener);
    return () => focused.delete(listener);
  },
} as unknown as NavigationProp<ParamListBase>;
const wrapper = ({children}: {children: ReactNode}) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  // The variable is shared by all tests here, and a test may end with the screen covered.
  isFocused = true;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('asks in its rhythm while the student looks at the screen, until it is over', async () => {
  const ask = jest.fn();
  const returned = jest.fn();
  const unsubscribe = foreground.onReturn(returned);
  const {rerender} = await renderHook(({isOver}: {isOver: boolean}) => usePolling(ask, 5000, isOver), {
    initialProps: {isOver: false},
    wrapper,
  });
  await pass(4999);
  expect(ask).not.toHaveBeenCalled();
  // 4999 and 5001 make 10,000 milliseconds, which is two rounds of 5000.
  await pass(5001);
  expect(ask).toHaveBeenCalledTimes(2);

  isFocused = false;
  await pass(10_000);
  isFocused = true;
  norvelPort.foreground(false);
  await pass(10_000);
  expect(ask).toHaveBeenCalledTimes(2);
  expect(returned).not.toHaveBeenCalled();
  norvelPort.foreground(true);
  expect(returned).toHaveBeenCalledTimes(1);
  unsubscribe();
  await pass(5000);
  expect(ask).toHaveBeenCalledTimes(3);

  await rerender({isOver: true});
  await pass(10_000);
  expect(ask).toHaveBeenCalledTimes(3);
});

test('a wait ends in its action only for the latest call, and only on its own screen', async () => {
  const opened: string[] = [];
  const {result, unmount} = await renderHook(useWait, {wrapper});
  const open = (name: string) => result.current(1000, () => opened.push(name));
  open('first');
  await pass(900);
  // Replaces the first wait at 900 milliseconds. The next `pass` goes beyond the 1000 at which the
  // first would have ended.
  open('second');
  await pass(1000);
  expect(opened).toEqual(['second']);

  open('covered');
  // The wait runs out while the screen is covered, so its action is dropped and not made up for
  // later.
  isFocused = false;
  await pass(1000);
  isFocused = true;
  open('gone');
  await unmount();
  await pass(1000);
  expect(opened).toEqual(['second']);
});

test('after a save a screen reads at once, and unseen when all systems know of it', async () => {
  const reads: string[] = [];
  const open = () =>
    renderHook(
      () => useReloadAfterSave({fetch: () => reads.push('seen'), refresh: () => reads.push('unseen')}),
      {wrapper},
    );
  // Hands over the reads so far and empties the list, so each expectation sees only what is new.
  const readsSince = () => reads.splice(0);
  const list = await open();
  announceSave();
  expect(readsSince()).toEqual(['seen']);
  // This screen opens after the save and still takes part in the unseen reading, hence two reads
  // at 2000 milliseconds.
  const openedAfterwards = await open();
  await pass(1900);
  expect(readsSince()).toEqual([]);
  await pass(100);
  expect(readsSince()).toEqual(['unseen', 'unseen']);
  await openedAfterwards.unmount();

  // A list under another screen loads once when the student returns, however many changes it has missed.
  isFocused = false;
  announceSave();
  await pass(5000);
  isFocused = true;
  focused.forEach(listener => listener());
  expect(readsSince()).toEqual(['seen']);

  announceSave();
  // The reading at once has already happened. The session change cancels only the unseen one that
  // would follow, as does unmounting below.
  session.raise();
  await pass(5000);
  expect(readsSince()).toEqual(['seen']);
  announceSave();
  await list.unmount();
  await pass(5000);
  expect(readsSince()).toEqual(['seen']);
});

test('a return to the app is read about once, unseen, and under another screen only when that one closes', async () => {
  const reads: string[] = [];
  await renderHook(
    () => useReloadAfterSave({fetch: () => reads.push('seen'), refresh: () => reads.push('unseen')}),
    {wrapper},
  );
  const leaveAndReturn = () => [false, true].forEach(now => norvelPort.foreground(now));
  leaveAndReturn();
  await pass(1000);
  // The second return comes 1000 milliseconds after the first. Nothing has been read at 2900, and
  // by 5900 there is one reading for both.
  leaveAndReturn();
  await pass(1900);
  expect(reads).toEqual([]);
  await pass(3000);
  expect(reads).toEqual(['unseen']);

  isFocused = false;
  leaveAndReturn();
  await pass(5000);
  expect(reads).toEqual(['unseen']);
  isFocused = true;
  focused.forEach(listener => listener());
  expect(reads).toEqual(['unseen', 'unseen']);
});
