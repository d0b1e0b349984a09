import {useSyncExternalStore} from 'react';

import {scene} from '../platform/scene';
import {TouchPane} from './TouchPane';
import {useAfterDoubleTap} from './useAfterDoubleTap';

/** Keeps the second tap of a quick double tap from what has just appeared. Must be a window's last child. */
export function SecondTapPane() {
  const {changes, isAwaited} = useSyncExternalStore(scene.listen, scene.get);
  return isAwaited ? <TouchPane /> : <Moment key={changes} />;
}

const Moment = () => !useAfterDoubleTap() && <TouchPane />;
