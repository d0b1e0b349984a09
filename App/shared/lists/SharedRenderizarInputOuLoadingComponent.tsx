/*
 * Shows a placeholder instead of an input while its data loads. The children are unmounted
 * meanwhile, so state that they keep themselves is lost.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';

import {SharedRetanguloPlaceHolderComponent} from './SharedRetanguloPlaceHolderComponent';

interface Props {
  flFetching?: boolean;
  /**
   * Puts a margin around the placeholder only.
   */
  flUsarContainer?: boolean;
  children?: ReactNode;
}

export function SharedRenderizarInputOuLoadingComponent({flFetching, flUsarContainer, children}: Props) {
  if (!flFetching) return children;
  return (
    <View style={flUsarContainer && {margin: 10}}>
      <SharedRetanguloPlaceHolderComponent />
    </View>
  );
}
