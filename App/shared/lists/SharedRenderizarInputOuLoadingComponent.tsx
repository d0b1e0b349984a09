import type {ReactNode} from 'react';
import {View} from 'react-native';

import {SharedRetanguloPlaceHolderComponent} from './SharedRetanguloPlaceHolderComponent';

interface Props {
  flFetching?: boolean;
  /** Gives the placeholder a margin. */
  flUsarContainer?: boolean;
  children?: ReactNode;
}

/** Shows a field, or a placeholder while the field's options are loading. */
export function SharedRenderizarInputOuLoadingComponent({flFetching, flUsarContainer, children}: Props) {
  if (!flFetching) return children;
  return (
    <View style={flUsarContainer && {margin: 10}}>
      <SharedRetanguloPlaceHolderComponent />
    </View>
  );
}
