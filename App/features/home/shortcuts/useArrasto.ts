import {useLayoutEffect} from 'react';
import type Animated from 'react-native-reanimated';
import {
  measure,
  scrollTo,
  type SharedValue,
  useAnimatedRef,
  useDerivedValue,
  useFrameCallback,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';

const PARADO = -1;
// If the finger is this close to the upper or lower end of the list, in points, the list scrolls by `PASSO` points
// per frame.
const BORDA = 60;
const PASSO = 6;

/** What the rows of a list know about the row that the student is dragging. They move out of its way. */
export interface Arrasto {
  /** The index of the dragged row, or -1 if none is being dragged. */
  de: SharedValue<number>;
  /** The index that the row would get if the finger let go now. */
  para: SharedValue<number>;
  /** How far the row has been dragged from its place in the list, in points. */
  distancia: SharedValue<number>;
  comecar: (indice: number) => void;
  seguir: (dedo: number, translacao: number) => void;
}

/**
 * Lets the student drag the rows of a list into another order. The drag ends when `itens` changes, because the list
 * then shows the new order.
 */
export function useArrasto(itens: readonly unknown[], altura: number) {
  const lista = useAnimatedRef<Animated.ScrollView>();
  const rolagem = useSharedValue(0);
  const rolagemInicial = useSharedValue(0);
  const de = useSharedValue(PARADO);
  const dedo = useSharedValue(0);
  const translacao = useSharedValue(0);
  useScrollOffset(lista, rolagem);

  const distancia = useDerivedValue(() => {
    const percorrida = translacao.get() + rolagem.get() - rolagemInicial.get();
    const [primeira, ultima] = [-de.get() * altura, (itens.length - 1 - de.get()) * altura];
    return Math.min(Math.max(percorrida, primeira), ultima);
  });
  const para = useDerivedValue(() => de.get() + Math.round(distancia.get() / altura));

  useFrameCallback(() => {
    const area = de.get() === PARADO ? null : measure(lista);
    if (!area) return;
    const acima = dedo.get() < area.pageY + BORDA;
    const abaixo = dedo.get() > area.pageY + area.height - BORDA;
    if (acima !== abaixo) scrollTo(lista, 0, Math.max(rolagem.get() + (acima ? -PASSO : PASSO), 0), false);
  });

  useLayoutEffect(() => {
    de.set(PARADO);
  }, [itens, de]);

  const arrasto: Arrasto = {
    de,
    para,
    distancia,
    comecar: indice => {
      'worklet';
      rolagemInicial.set(rolagem.get());
      translacao.set(0);
      de.set(indice);
    },
    seguir: (posicaoDedo, novaTranslacao) => {
      'worklet';
      dedo.set(posicaoDedo);
      translacao.set(novaTranslacao);
    },
  };
  return {lista, arrasto};
}
