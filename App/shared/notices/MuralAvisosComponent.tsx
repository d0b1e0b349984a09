import {lazy, Suspense} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {Appeared} from '../../core/touch/Appeared';
import {SharedCarouselComponent} from '../accordions/SharedCarouselComponent';
import {Colors} from '../../theme/Colors';
import {ALTURA_AVISO, ALTURA_PONTOS, MARGEM_MURAL} from './medidasMural';
import {MuralAvisosPlaceHolderComponent} from './MuralAvisosPlaceHolderComponent';
import type {SelectorMural} from './SelectorMural';

const ImageViewer = lazy(() => import('../html/ImageViewer'));

interface Props<T> {
  /** Loads the items and draws each: another one for the home screen than for a subject. */
  selector: SelectorMural<T>;
  disciplina?: {cdShortname?: string};
}

/** Pictures that turn by themselves. Without any the board takes no room. */
export function MuralAvisosComponent<T>({selector: useSelector, disciplina}: Props<T>) {
  const {state, customRenderItem, dsUrlModalAberto, setDsUrlModalAberto} = useSelector(
    disciplina?.cdShortname,
  );
  const largura = useWindowDimensions().width - 2 * MARGEM_MURAL;
  if (state.fetching)
    return (
      <>
        <MuralAvisosPlaceHolderComponent />
        {/* What stands below may move up once it has gone. */}
        <Appeared />
      </>
    );
  if (!state.data?.length) return null;
  return (
    <View style={[styles.mural, {width: largura}]}>
      <SharedCarouselComponent
        data={state.data}
        customRenderItem={customRenderItem}
        width={largura}
        corPaginacao={Colors.amber}
        styleContainerPaginacao={styles.pontos}
      />
      {dsUrlModalAberto && (
        <Suspense fallback={null}>
          <ImageViewer source={{uri: dsUrlModalAberto}} onClose={() => setDsUrlModalAberto?.(undefined)} />
        </Suspense>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  mural: {
    minHeight: ALTURA_AVISO + ALTURA_PONTOS,
    margin: MARGEM_MURAL,
    marginBottom: 0,
    borderRadius: 10,
    overflow: 'hidden',
  },
  pontos: {height: ALTURA_PONTOS, paddingVertical: 12},
});
