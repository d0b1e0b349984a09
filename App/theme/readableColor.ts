import type {TemaCores} from './colorScheme';
import {channelsOf, GAMMA, lightnessOf, MIN_LIGHTNESS, rgb} from './lightness';

// Colours whose channels are all darker become `onSurface`. Red and amber have a brighter one, and keep their hue.
const DARKEST_CHANNEL = 160;

/** Makes the colour as vivid as possible, and adds white only if that isn't enough. */
export function lighten(channels: number[]): string {
  const vivid = channels.map(channel => channel / Math.max(...channels));
  const lightness = lightnessOf(vivid.map(channel => channel * 255));
  const white = Math.max(0, (MIN_LIGHTNESS - lightness) / (1 - lightness));
  return rgb(vivid.map(channel => 255 * (white + (1 - white) * channel ** GAMMA) ** (1 / GAMMA)));
}

/** For text and icons on the theme's background. */
export function readableColor(color: string, {isDarkMode, onSurface}: TemaCores): string {
  const channels = isDarkMode && channelsOf(color);
  if (!channels) return color;
  if (channels.every(channel => channel < DARKEST_CHANNEL)) return onSurface;
  return lightnessOf(channels) >= MIN_LIGHTNESS ? color : lighten(channels);
}
