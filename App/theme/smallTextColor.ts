import type {TemaCores} from './colorScheme';
import {channelsOf, GAMMA, lightnessOf, MAX_LIGHTNESS, rgb} from './lightness';
import {readableColor} from './readableColor';

/**
 * Makes a colour readable as small text on the theme's background. On a light background it darkens colours such as
 * amber. On a dark background it does the same as `readableColor`.
 */
export function smallTextColor(color: string, colors: TemaCores): string {
  const channels = channelsOf(color);
  if (colors.isDarkMode || !channels) return readableColor(color, colors);
  const lightness = lightnessOf(channels);
  if (lightness <= MAX_LIGHTNESS) return color;
  const factor = (MAX_LIGHTNESS / lightness) ** (1 / GAMMA);
  return rgb(channels.map(channel => channel * factor));
}
