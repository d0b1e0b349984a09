import {useEffect, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

import type {SnapSizes} from './useSnap';

// A shorter way of the mouse is a click.
const MIN_DRAG = 5;
// The next card comes once the list has moved by this part of a card.
const TURN_AT = 0.2;

/** In the browser the cards snap by style sheet, for finger and keyboard, and the mouse drags them from here. */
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
    // The style sheet would cut the movement short.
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
    // Whoever drags a card doesn't press it; a press by the keyboard has no `detail`.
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
