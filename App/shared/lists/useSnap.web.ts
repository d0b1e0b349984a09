import {useEffect, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

import type {SnapSizes} from './useSnap';

// If the mouse has moved fewer points than this, it was a click and not a drag.
const MIN_DRAG = 5;
// The list goes on to the next card if it was dragged by at least this part of a card.
const TURN_AT = 0.2;

/**
 * Makes the list stop at the beginning of a card in the browser. After a swipe with the finger or a press on a key, a
 * CSS property does that. With the mouse, a browser's list can't be dragged at all, so the code here moves it.
 */
export function useSnap({step, margin, firstIndex}: SnapSizes) {
  const ref = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const list = ref.current as unknown as HTMLElement;
    const listeners = new AbortController();
    const {signal} = listeners;
    let grabbed: {x: number; left: number} | undefined;
    let hasDragged = false;
    let target = 0;
    list.scrollLeft = firstIndex * step;

    const snap = (from: number) => {
      const cards = list.scrollLeft / step;
      const card = list.scrollLeft > from ? Math.ceil(cards - TURN_AT) : Math.floor(cards + TURN_AT);
      target = Math.min(card * step, list.scrollWidth - list.clientWidth);
      list.scroll({left: target, behavior: 'smooth'});
      release();
    };
    // Turns CSS snapping on again as soon as the list has reached its target. Any earlier, the snapping would
    // interrupt the movement.
    const release = () => {
      if (!grabbed && Math.abs(target - list.scrollLeft) < 1) list.style.scrollSnapType = '';
    };
    list.addEventListener('scrollend', release, {signal});

    list.addEventListener(
      'pointerdown',
      ({pointerType, button, clientX}) => {
        hasDragged = false;
        if (pointerType === 'mouse' && button === 0) grabbed = {x: clientX, left: list.scrollLeft};
      },
      {signal},
    );
    addEventListener(
      'pointermove',
      ({clientX}) => {
        if (!grabbed) return;
        hasDragged ||= Math.abs(clientX - grabbed.x) > MIN_DRAG;
        if (!hasDragged) return;
        list.style.scrollSnapType = 'none';
        list.scrollLeft = grabbed.left + grabbed.x - clientX;
      },
      {signal},
    );
    addEventListener(
      'pointerup',
      () => {
        const from = grabbed?.left;
        grabbed = undefined;
        if (from !== undefined && hasDragged) snap(from);
      },
      {signal},
    );
    // The click that ends a drag must not press the card under the mouse. A press with the keyboard, whose `detail`
    // is 0, always counts.
    list.addEventListener('click', event => hasDragged && event.detail && event.stopPropagation(), {
      capture: true,
      signal,
    });
    return () => listeners.abort();
  }, [step, firstIndex]);
  return {
    ref,
    list: {scrollSnapType: 'x mandatory', scrollPaddingLeft: margin, userSelect: 'none'} as ViewStyle,
    item: {scrollSnapAlign: 'start'} as ViewStyle,
  };
}
