import {useEffect, useState} from 'react';
import {usePanGesture} from 'react-native-gesture-handler';
import {Easing, type SharedValue, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {usePolling} from '@/core/hooks/usePolling';
import {motion} from '@/core/platform/phone/motion';

const TURN_MS = 350;
// In widths of a page.
const FAR = 0.2;
// In points per second.
const FAST = 400;

interface Options {
  count: number;
  width: number;
  autoplay: boolean;
  loop: boolean;
  /** In milliseconds. */
  interval: number;
}

/** In pages: 1.5 lies halfway between the second and the third. In a loop it goes on beyond the last page. */
export type Position = SharedValue<number>;

export function useCarousel({count, width, autoplay, loop, interval}: Options) {
  const position: Position = useSharedValue(0);
  const start = useSharedValue(0);
  const [active, setActive] = useState(0);
  const [flHeld, setHeld] = useState(false);
  const [mayMove, setMayMove] = useState(false);

  const settle = (page: number) => {
    'worklet';
    const timing = {duration: TURN_MS, easing: Easing.out(Easing.cubic)};
    position.set(
      withTiming(page, timing, finished => {
        if (finished) scheduleOnRN(setActive, ((page % count) + count) % count);
      }),
    );
  };

  const pan = usePanGesture({
    testID: 'carousel',
    enabled: count > 1,
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      start.set(position.get());
      scheduleOnRN(setHeld, true);
    },
    onUpdate: ({translationX}) => {
      const page = start.get() - translationX / width;
      position.set(loop ? page : Math.min(Math.max(page, 0), count - 1));
    },
    onDeactivate: ({velocityX}) => {
      const from = Math.round(start.get());
      const moved = position.get() - from;
      const turns = Math.abs(velocityX) > FAST || Math.abs(moved) > FAR;
      const page = turns ? from + Math.sign(moved) : from;
      settle(loop ? page : Math.min(Math.max(page, 0), count - 1));
    },
    onFinalize: () => scheduleOnRN(setHeld, false),
  });

  const turn = (pages: number) => {
    const next = Math.round(position.get()) + pages;
    settle(loop ? next : (next + count) % count);
  };
  useEffect(() => motion.watch(setMayMove), []);
  usePolling(() => turn(1), interval, !autoplay || !mayMove || flHeld || count < 2);

  return {position, active, pan, turn};
}
