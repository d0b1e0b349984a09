import {useRef, useState} from 'react';
import type {LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/**
 * How many rows of a scrolling view have come near the part in sight: those whose top lies within a window's height. They
 * stay near when they are scrolled away.
 */
export function useLinhasPerto(alturaDaJanela: number) {
  const topos = useRef<number[]>([]);
  const alcance = useRef(alturaDaJanela);
  const [qtPerto, setQtPerto] = useState(1);

  const contar = () => {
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
