import {useSyncExternalStore} from 'react';

import {useAfterDoubleTap} from '../hooks/useAfterDoubleTap';
import {scene} from './scene';
import {TouchPane} from './TouchPane';

/**
 * The last child of each window. It blocks all touches for 400 milliseconds after something has appeared, because the
 * second tap of a quick double tap would press it: see `Appeared`.
 */
export function SecondTapPane() {
  const {changes, isAwaited} = useSyncExternalStore(scene.listen, scene.get);
  return isAwaited ? <TouchPane /> : <Moment key={changes} />;
}

const Moment = () => !useAfterDoubleTap() && <TouchPane />;
