import {useSyncExternalStore} from 'react';

import {useAfterDoubleTap} from '../hooks/useAfterDoubleTap';
import {scene} from './scene';
import {TouchPane} from './TouchPane';

/** The last child of each window: it takes the touches for a moment whenever something has appeared: see `Appeared`. */
export const SecondTapPane = () => (
  <Moment key={useSyncExternalStore(scene.listen, () => scene.get().changes)} />
);

const Moment = () => !useAfterDoubleTap() && <TouchPane />;
