import {createValue} from '../hooks/createValue';

export const scene = createValue({
  /**
   * How many times something has appeared or disappeared on the screen, so that other things now lie under the
   * student's finger.
   */
  changes: 0,
  /** A message is about to open that tells the result of the student's action. Touches are blocked until it opens. */
  isAwaited: false,
});

/**
 * Call this after something has appeared or disappeared on the screen. Touches are then blocked for a moment: see
 * `SecondTapPane`.
 */
export const sceneChanged = (): void => scene.change(({changes}) => ({changes: changes + 1}));
