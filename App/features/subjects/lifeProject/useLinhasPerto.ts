/*
 * Counts the rows whose top lies above the lowest point the window has reached, so that a list can
 * load its content step by step.
 */
import {useRef, useState} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** Rows that the student has scrolled past still count, so that their content stays loaded. */
export function useLinhasPerto(alturaDaJanela: number) {
  const topos = useRef<number[]>([]);
  const alcance = useRef(alturaDaJanela);
  // Starts at 1, so the first row counts before any layout is known.
  const [qtPerto, setQtPerto] = useState(1);

  const contar = () => {
    // With tops 0, 500 and 900 and a window of 800 this gives 2; scrolling to 150 reaches 950 and
    // gives 3.
    const perto = topos.current.filter(topo => topo < alcance.current).length;
    setQtPerto(antes => Math.max(antes, perto));
  };
  const onLinhaLayout = (posicao: number) => (event: LayoutChangeEvent) => {
    topos.current[posicao] = event.nativeEvent.layout.y;
    contar();
  };
  const onScroll = ({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) => {
    alcance.current = Math.max(alcance.current, contentOffset.y + alturaDaJanela);
    contar();
  };
  return {qtPerto, onLinhaLayout, onScroll};
}
