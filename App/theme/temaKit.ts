import {configureFonts, MD3DarkTheme, MD3LightTheme, type MD3Theme} from 'react-native-paper';

import {Fonts} from './Fonts';
import type {TemaCores} from './temaCores';

const fonts = configureFonts({config: {fontFamily: Fonts.type.roboto}});

/** The component kit's theme in the colours of the app's scheme. */
export function temaKit({isDarkMode, ...colors}: TemaCores): MD3Theme {
  const base = isDarkMode ? MD3DarkTheme : MD3LightTheme;
  return {...base, dark: isDarkMode, roundness: 2, fonts, colors: {...base.colors, ...colors}};
}
