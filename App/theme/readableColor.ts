import type {TemaCores} from './colorScheme';
import {channelsOf, GAMMA, lightnessOf, MIN_LIGHTNESS, rgb} from './lightness';

// The limit for dark colours, from 0 to 255. A colour whose red, green and blue parts all lie below it is replaced
// with `onSurface`, the theme's text colour. Red and amber have a brighter part, and keep their hue.
const DARKEST_CHANNEL = 160;

/**
 * Lightens a colour until small text in it can be read on a dark background. The colour is first made as vivid as
 * possible; if that isn't enough, white is added.
 */
export function lighten(channels: number[]): string {
  const vivid = channels.map(channel => channel / Math.max(...channels));
  const lightness = lightnessOf(vivid.map(channel => channel * 255));
  const white = Math.max(0, (MIN_LIGHTNESS - lightness) / (1 - lightness));
  return rgb(vivid.map(channel => 255 * (white + (1 - white) * channel ** GAMMA) ** (1 / GAMMA)));
}

/**
 * Makes a colour readable as text or icon on the theme's background. In the dark appearance, dark colours are
 * replaced with `onSurface`, the theme's text colour, and colours such as red are lightened. In the light appearance
 * the colour stays as it is.
 */
export function readableColor(color: string, {isDarkMode, onSurface}: TemaCores): string {
  const channels = isDarkMode && channelsOf(color);
  if (!channels) return color;
  if (channels.every(channel => channel < DARKEST_CHANNEL)) return onSurface;
  return lightnessOf(channels) >= MIN_LIGHTNESS ? color : lighten(channels);
}
