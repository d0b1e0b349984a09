/*
 * Scrolls a form to the topmost of the fields reported as missing. Fields register themselves
 * through `situar`, and passing their names to `mostrar` starts the measuring.
 */
import {type RefObject, useCallback, useEffect, useRef, useState} from 'react';
import type {ScrollViewInstance, ViewInstance} from 'react-native';

const MARGEM = 20;
const NENHUMA: readonly string[] = [];

export function useFaltas(tela: RefObject<ScrollViewInstance | null>) {
  const campos = useRef(new Map<string, ViewInstance | null>());
  const [faltam, mostrar] = useState(NENHUMA);

  // In an effect, because the closing dialog first gives the focus back to the save button and scrolls there.
  useEffect(() => {
    const conteudo = tela.current?.getInnerViewRef();
    if (!conteudo) return;
    let primeiro = Infinity;
    // Measurements arrive one by one, so the scroll is corrected whenever a higher field turns up:
    // with y 300, 120 and 200 it goes to 280, then 100, and stays.
    for (const nome of faltam)
      campos.current.get(nome)?.measureLayout(conteudo, (_x, y) => {
        if (y >= primeiro) return;
        primeiro = y;
        tela.current?.scrollTo({y: y - MARGEM});
      });
  }, [faltam, tela]);

  return {
    mostrar,
    flMarcar: faltam.length > 0,
    situar: useCallback(
      (nome: string, campo: ViewInstance | null) => void campos.current.set(nome, campo),
      [],
    ),
  };
}
