/*
 * Shows a board of notices as a carousel, fed by a selector hook that the caller passes in. The
 * hook supplies the items, their renderer and, where it has one, the address of an opened picture.
 * The placeholder stands in during the first load, and null or empty data leave no board at all.
 * Setting the address puts the viewer over the carousel; closing it sets the address back to
 * undefined.
 */
import {lazy, Suspense} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {Appeared} from '@/core/touch/Appeared';
import {Colors} from '@/theme/Colors';
import {SharedCarouselComponent} from '../accordions/SharedCarouselComponent';
import {MuralAvisosPlaceHolderComponent} from './MuralAvisosPlaceHolderComponent';
import type {MuralSelector} from './MuralSelector';
import {AVISO_HEIGHT, DOTS_HEIGHT, MURAL_MARGIN} from './muralSizes';

/**
 * Loaded when a picture is first opened; until it arrives, the null fallback leaves the carousel
 * as it is.
 */
const ImageViewer = lazy(() => import('../html/ImageViewer'));

interface Props<T> {
  selector: MuralSelector<T>;
  disciplina?: {cdShortname?: string};
}

/**
 * Renamed to `useSelector` because it is a hook: it must run before the early returns, and a
 * mounted board must keep the same one.
 */
export function MuralAvisosComponent<T>({selector: useSelector, disciplina}: Props<T>) {
  const {state, customRenderItem, dsUrlModalAberto, setDsUrlModalAberto} = useSelector(
    disciplina?.cdShortname,
  );
  // The margin counts on both sides: a window 400 wide leaves 380 for the carousel.
  const width = useWindowDimensions().width - 2 * MURAL_MARGIN;
  if (state.fetching) return <MuralAvisosPlaceHolderComponent />;
  // The content below has moved up.
  if (!state.data?.length) return <Appeared />;
  return (
    <View style={[styles.mural, {width}]}>
      <SharedCarouselComponent
        data={state.data}
        customRenderItem={customRenderItem}
        width={width}
        dotColor={Colors.amber}
        styleContainerPaginacao={styles.dots}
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
    minHeight: AVISO_HEIGHT + DOTS_HEIGHT,
    margin: MURAL_MARGIN,
    marginBottom: 0,
    borderRadius: 10,
    overflow: 'hidden',
  },
  dots: {height: DOTS_HEIGHT, paddingVertical: 12},
});
