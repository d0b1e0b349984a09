import {createValue} from '../basics/createValue';

export const scene = createValue({
  /**
   * How many times something has appeared or disappeared on the screen, so that other things now lie under the
   * student's finger.
   */
  changes: 0,
  /**
   * Whether a message with the result of the student's action is about to open. Touches are blocked until it has
   * opened.
   */
  isAwaited: false,
});

/**
 * Call this after something has appeared or disappeared on the screen. Touches are then blocked for a moment: see
 * `SecondTapPane`.
 */
export const sceneChanged = (): void => scene.change(({changes}) => ({changes: changes + 1}));
