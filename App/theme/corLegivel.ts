import {processColor} from 'react-native';

import type {TemaCores} from './temaCores';

// Of 255. Status colours such as red and amber have a channel above it, and stay.
const DARKEST_CHANNEL = 160;

function isDark(color: string): boolean {
  const value = processColor(color);
  return typeof value === 'number' && [16, 8, 0].every(bits => ((value >>> bits) & 255) < DARKEST_CHANNEL);
}

/** The colour of a text or icon on a ground of the theme: a dark one gives way to `onSurface` in dark appearance. */
export const corLegivel = (cor: string, {isDarkMode, onSurface}: TemaCores): string =>
  isDarkMode && isDark(cor) ? onSurface : cor;
