import {useEffect, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

import type {SnapSizes} from './useSnap';

// In points. A shorter movement of the mouse is a click.
const MIN_DRAG = 5;
// From this part of a card on, a drag leads to the next card.
const TURN_AT = 0.2;

/** CSS stops a swipe at the beginning of a card, but browsers don't let the mouse drag a list. */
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
    // Any earlier, CSS snapping would interrupt the movement.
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
    // The click that ends a drag must not press a card. A press with the keyboard has the `detail` 0.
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
