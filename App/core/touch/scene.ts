import {createValue} from '../hooks/createValue';

/** Counts how often something new came to lie under the student's finger, wherever it was. */
export const scene = createValue({changes: 0});

/** Something has opened or been uncovered: for a moment no touch gets through, see `SecondTapPane`. */
export const sceneChanged = (): void => scene.change(({changes}) => ({changes: changes + 1}));
