/*
 * Shows a title, marked as a header for screen readers, with an optional subtitle in the caption
 * style.
 */
import {View} from 'react-native';

import {SharedTextoCaptionComponent} from './SharedTextoCaptionComponent';
import {SharedTextoH4Component} from './SharedTextoH4Component';

interface Props {
  dsTitulo: string;
  /**
   * Screen readers say this instead of dsTitulo, which is useful where the written form would be
   * read badly.
   */
  spokenTitle?: string;
  /**
   * An empty string counts as no subtitle.
   */
  dsSubtitulo?: string;
  flAdicionarPadding?: boolean;
}

export function SharedTituloTelaComponent({
  dsTitulo,
  spokenTitle,
  dsSubtitulo,
  flAdicionarPadding = true,
}: Props) {
  return (
    <View style={{paddingBottom: flAdicionarPadding ? 20 : 0}}>
      <SharedTextoH4Component accessibilityRole="header" accessibilityLabel={spokenTitle}>
        {dsTitulo}
      </SharedTextoH4Component>
      {dsSubtitulo ? <SharedTextoCaptionComponent>{dsSubtitulo}</SharedTextoCaptionComponent> : null}
    </View>
  );
}
