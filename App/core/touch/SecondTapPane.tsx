import {useSyncExternalStore} from 'react';

import {scene} from '../platform/scene';
import {TouchPane} from './TouchPane';
import {useAfterDoubleTap} from './useAfterDoubleTap';

/**
 * Blocks all touches for 400 milliseconds after something has appeared in the window. The second tap of a quick
 * double tap would otherwise press what has just appeared: see `Appeared`. Each window contains this pane as its last
 * child.
 */
export function SecondTapPane() {
  const {changes, isAwaited} = useSyncExternalStore(scene.listen, scene.get);
  return isAwaited ? <TouchPane /> : <Moment key={changes} />;
}

const Moment = () => !useAfterDoubleTap() && <TouchPane />;
