/*
 * Checks that the real `position` gives coordinates only for a precise permission and a position
 * found in time, and undefined in all other cases. Each case pairs the accuracy that was allowed
 * with the way the search for a position ends.
 */
import {getCurrentPositionAsync, requestForegroundPermissionsAsync} from 'expo-location';

import type {position as Position} from './position';

jest.mock('expo-location', () => ({
  Accuracy: {},
  getCurrentPositionAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));
const {position} = jest.requireActual<{position: typeof Position}>('./position');

/**
 * The altitude is there to show that only latitude and longitude are passed on.
 */
const found = async () => ({coords: {latitude: -27.5, longitude: -48.5, altitude: 3}});
const off = async () => {
  throw new Error('Location services are switched off');
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['allowed', 'fine', found, {latitude: -27.5, longitude: -48.5}],
  ['allowed only roughly', 'coarse', found, undefined],
  ['refused', 'none', found, undefined],
  ['switched off', 'fine', off, undefined],
  ['never found', 'fine', () => new Promise(() => {}), undefined],
])('a position that is %s', async (_, accuracy, answer, expected) => {
  jest.mocked(requestForegroundPermissionsAsync).mockResolvedValue({android: {accuracy}} as never);
  jest.mocked(getCurrentPositionAsync).mockImplementation(answer as never);
  const current = position.current();
  // These 10 seconds are the longest wait of `position`, so even the search that never ends has to
  // give up here. The async version also lets the promises before the timer run.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await current).toEqual(expected);
});
