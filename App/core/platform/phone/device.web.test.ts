/*
 * Checks that a window counts as a tablet or a phone regardless of the way it is turned.
 */
import {device} from './device.web';

test.each([
  [412, 892, false],
  [892, 412, false],
  [800, 1280, true],
  [1280, 800, true],
])('a window of %d × %d is a tablet: %s', (innerWidth, innerHeight, isTablet) => {
  Object.assign(globalThis, {innerWidth, innerHeight});
  expect(device.facts().isTablet).toBe(isTablet);
});
