/*
 * Builds the theme of the component kit from the app's colours.
 */
import {configureFonts, MD3DarkTheme, MD3LightTheme, type MD3Theme} from 'react-native-paper';

import type {TemaCores} from './colorScheme';
import {Fonts} from './Fonts';

const fonts = configureFonts({config: {fontFamily: Fonts.type.roboto}});

export function kitTheme({isDarkMode, ...colors}: TemaCores): MD3Theme {
  const base = isDarkMode ? MD3DarkTheme : MD3LightTheme;
  // The app's colours come last, so they replace the kit's colours of the same name.
  return {...base, dark: isDarkMode, roundness: 2, fonts, colors: {...base.colors, ...colors}};
}
