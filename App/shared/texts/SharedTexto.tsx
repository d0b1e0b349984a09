import type {ComponentProps} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {Text} from 'react-native-paper';

import {corDeTexto} from '../../theme/corDeTexto';
import {moderateScale} from '../../theme/moderateScale';
import {useTemaService} from '../../theme/useTemaService';

interface SharedTextoProps extends Omit<ComponentProps<typeof Text>, 'style' | 'variant' | 'theme'> {
  textAlign?: TextStyle['textAlign'];
  fontFamily?: string;
  /** On a ground of the theme: a shade of it that can be read in this appearance. */
  cor?: string;
  /** In the grey of captions. */
  flLegenda?: boolean;
  /** Wins over the text's own style; a size given here is not scaled. */
  style?: StyleProp<TextStyle>;
}

interface TextoBase {
  fontSize: number;
  fontFamily: string;
  letterSpacing: number;
  fontWeight?: TextStyle['fontWeight'];
  flLegenda?: boolean;
}

/** Makes one member of the type scale from its design values. */
export function criarTexto(
  name: string,
  {fontSize, fontWeight = 'normal', flLegenda: legenda, ...base}: TextoBase,
) {
  function Texto({
    textAlign = 'left',
    fontFamily = base.fontFamily,
    flLegenda = legenda,
    cor,
    style,
    ...props
  }: SharedTextoProps) {
    const {colors} = useTemaService();
    const color = cor ? corDeTexto(cor, colors) : flLegenda ? colors.caption : undefined;
    const own = {...base, fontSize: moderateScale(fontSize), fontWeight, fontFamily, textAlign};
    return <Text {...props} style={[own, color && {color}, style]} />;
  }
  Texto.displayName = name;
  return Texto;
}
