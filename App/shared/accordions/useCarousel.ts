import {useEffect, useState} from 'react';
import {usePanGesture} from 'react-native-gesture-handler';
import {Easing, type SharedValue, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {usePolling} from '@/core/hooks/usePolling';
import {motion} from '@/core/platform/phone/motion';

const TURN_MS = 350;
// A swipe turns the page if it has moved the page by more than `FAR` (0.2 is a fifth of the page's width), or if it
// was faster than `FAST` (in points per second).
const FAR = 0.2;
const FAST = 400;

interface Options {
  count: number;
  width: number;
  autoplay: boolean;
  loop: boolean;
  /** How many milliseconds a page is shown before the next one follows by itself. */
  interval: number;
}

/**
 * The carousel's position in pages: 1.5 lies halfway between the second and the third page. In a loop it keeps rising
 * after the last page.
 */
export type Position = SharedValue<number>;

/**
 * Turns the pages of a carousel when the student swipes with finger or mouse, and otherwise automatically. While the
 * student is swiping or the screen isn't visible, no page is turned automatically.
 */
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
