import {createValue} from '../hooks/createValue';

export const scene = createValue({
  /** How often something new came to lie under the student's finger, wherever it was. */
  changes: 0,
  /** A message is about to open, which tells how something has ended: until then no touch gets through. */
  isAwaited: false,
});

/** Something has opened or been uncovered: for a moment no touch gets through, see `SecondTapPane`. */
export const sceneChanged = (): void => scene.change(({changes}) => ({changes: changes + 1}));
