import type {ComponentProps} from 'react';
import type {StyleProp, TextStyle} from 'react-native';
import {Text} from 'react-native-paper';

import {moderateScale} from '../../theme/moderateScale';

interface SharedTextoProps extends Omit<ComponentProps<typeof Text>, 'style' | 'variant' | 'theme'> {
  textAlign?: TextStyle['textAlign'];
  fontFamily?: string;
  /** Wins over the text's own style; a size given here is not scaled. */
  style?: StyleProp<TextStyle>;
}

interface TextoBase {
  fontSize: number;
  fontFamily: string;
  letterSpacing: number;
  fontWeight?: TextStyle['fontWeight'];
  color?: string;
}

/** Makes one member of the type scale from its design values. */
export function criarTexto(name: string, {fontSize, fontWeight = 'normal', ...base}: TextoBase) {
  function Texto({textAlign = 'left', fontFamily = base.fontFamily, style, ...props}: SharedTextoProps) {
    const own = {...base, fontSize: moderateScale(fontSize), fontWeight, fontFamily, textAlign};
    return <Text {...props} style={[own, style]} />;
  }
  Texto.displayName = name;
  return Texto;
}
