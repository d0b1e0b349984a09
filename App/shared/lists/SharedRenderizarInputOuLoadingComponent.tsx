import type {ReactNode} from 'react';
import {View} from 'react-native';

import {SharedRetanguloPlaceHolderComponent} from './SharedRetanguloPlaceHolderComponent';

interface Props {
  flFetching?: boolean;
  /** Puts the placeholder into a box with a margin. */
  flUsarContainer?: boolean;
  children?: ReactNode;
}

/** A field, or its placeholder while its options load. */
export function SharedRenderizarInputOuLoadingComponent({flFetching, flUsarContainer, children}: Props) {
  if (!flFetching) return children;
  return (
    <View style={flUsarContainer && {margin: 10}}>
      <SharedRetanguloPlaceHolderComponent />
    </View>
  );
}
