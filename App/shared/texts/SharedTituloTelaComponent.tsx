import {View} from 'react-native';

import {SharedTextoCaptionComponent} from './SharedTextoCaptionComponent';
import {SharedTextoH4Component} from './SharedTextoH4Component';

interface Props {
  dsTitulo: string;
  /** What screen readers read in place of the title, if the title alone isn't clear enough. */
  spokenTitle?: string;
  dsSubtitulo?: string;
  /** Leaves a space below the title and the subtitle. */
  flAdicionarPadding?: boolean;
}

/** The title at the top of a screen's content. */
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
