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
// In points. If the finger is this close to an end of the list, the list scrolls by `PASSO` per frame.
const BORDA = 60;
const PASSO = 6;

export interface Arrasto {
  /** The index of the dragged row, -1 without one. */
  de: SharedValue<number>;
  /** The index that the row would get if the finger let go now. */
  para: SharedValue<number>;
  /** In points, from the row's place in the list. */
  distancia: SharedValue<number>;
  comecar: (indice: number) => void;
  seguir: (dedo: number, translacao: number) => void;
}

/** The drag ends when `itens` changes, because the list then shows the new order. */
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
