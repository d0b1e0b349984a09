import {createValue} from '../basics/createValue';

export const scene = createValue({
  changes: 0,
  /** Blocks touches until the message with the result of the student's action has opened. */
  isAwaited: false,
});

/** Call this after something has appeared or disappeared. Touches are then blocked for a moment. */
export const sceneChanged = (): void => scene.change(({changes}) => ({changes: changes + 1}));
