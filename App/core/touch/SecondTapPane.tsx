import {useSyncExternalStore} from 'react';

import {useAfterDoubleTap} from '../hooks/useAfterDoubleTap';
import {scene} from './scene';
import {TouchPane} from './TouchPane';

/** The last child of each window: it takes the touches for a moment whenever something has appeared: see `Appeared`. */
export function SecondTapPane() {
  const {changes, isAwaited} = useSyncExternalStore(scene.listen, scene.get);
  return isAwaited ? <TouchPane /> : <Moment key={changes} />;
}

const Moment = () => !useAfterDoubleTap() && <TouchPane />;
