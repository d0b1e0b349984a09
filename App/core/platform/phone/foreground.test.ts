/*
 * Feeds a series of app states to the real `foreground` and checks when it reports a return or a
 * departure.
 */
import {AppState, type AppStateStatus} from 'react-native';

import type {foreground as Foreground} from './foreground';

test('the start is no return, nor is a look at the iPhone’s notices', () => {
  const {foreground} = jest.requireActual<{foreground: typeof Foreground}>('./foreground');
  // `foreground` subscribes while it loads, so the latest registered listener is its own, and the
  // test can call it directly.
  const [, change] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  const heard: string[] = [];
  foreground.onReturn(() => heard.push('back'));
  foreground.onLeave(() => heard.push('gone'));
  const become = (...states: AppStateStatus[]) => {
    states.forEach(change as (state: AppStateStatus) => void);
    // Taking everything out of `heard` makes each call return only what its own states have
    // caused.
    return heard.splice(0);
  };
  expect(become('active', 'inactive', 'active')).toEqual([]);
  expect(become('inactive', 'background')).toEqual(['gone']);
  expect(foreground.isActive()).toBe(false);
  expect(become('inactive', 'active')).toEqual(['back']);
  expect(foreground.isActive()).toBe(true);
});
