import {useEffect, useRef} from 'react';
import type {ScrollViewInstance, ViewStyle} from 'react-native';

import type {MedidasDoEncaixe} from './useEncaixe';

// A shorter way of the mouse is a click.
const ARRASTO = 5;
// The next card comes once the list has moved by this part of a card.
const VIRADA = 0.2;

/** In the browser the cards snap by style sheet, for finger and keyboard, and the mouse drags them from here. */
export function useEncaixe({passo, margem, inicio}: MedidasDoEncaixe) {
  const ref = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const lista = ref.current as unknown as HTMLElement;
    const fim = new AbortController();
    const {signal} = fim;
    let pego: {x: number; left: number} | undefined;
    let flArrastou = false;
    let destino = 0;
    lista.scrollLeft = inicio * passo;

    const encaixar = (de: number) => {
      const cartoes = lista.scrollLeft / passo;
      const cartao = lista.scrollLeft > de ? Math.ceil(cartoes - VIRADA) : Math.floor(cartoes + VIRADA);
      destino = Math.min(cartao * passo, lista.scrollWidth - lista.clientWidth);
      lista.scroll({left: destino, behavior: 'smooth'});
      soltar();
    };
    // The style sheet would cut the movement short.
    const soltar = () => {
      if (!pego && Math.abs(destino - lista.scrollLeft) < 1) lista.style.scrollSnapType = '';
    };
    lista.addEventListener('scrollend', soltar, {signal});

    lista.addEventListener(
      'pointerdown',
      ({pointerType, button, clientX}) => {
        flArrastou = false;
        if (pointerType === 'mouse' && button === 0) pego = {x: clientX, left: lista.scrollLeft};
      },
      {signal},
    );
    addEventListener(
      'pointermove',
      ({clientX}) => {
        if (!pego) return;
        flArrastou ||= Math.abs(clientX - pego.x) > ARRASTO;
        if (!flArrastou) return;
        lista.style.scrollSnapType = 'none';
        lista.scrollLeft = pego.left + pego.x - clientX;
      },
      {signal},
    );
    addEventListener(
      'pointerup',
      () => {
        const de = pego?.left;
        pego = undefined;
        if (de !== undefined && flArrastou) encaixar(de);
      },
      {signal},
    );
    // Whoever drags a card doesn't press it; a press by the keyboard has no `detail`.
    lista.addEventListener('click', event => flArrastou && event.detail && event.stopPropagation(), {
      capture: true,
      signal,
    });
    return () => fim.abort();
  }, [passo, inicio]);
  return {
    ref,
    lista: {scrollSnapType: 'x mandatory', scrollPaddingLeft: margem, userSelect: 'none'} as ViewStyle,
    item: {scrollSnapAlign: 'start'} as ViewStyle,
  };
}
