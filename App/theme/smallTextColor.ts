import type {TemaCores} from './colorScheme';
import {channelsOf, GAMMA, lightnessOf, MAX_LIGHTNESS, rgb} from './lightness';
import {readableColor} from './readableColor';

/** Unlike `readableColor`, also darkens colours such as amber on a light background. */
export function smallTextColor(color: string, colors: TemaCores): string {
  const channels = channelsOf(color);
  if (colors.isDarkMode || !channels) return readableColor(color, colors);
  const lightness = lightnessOf(channels);
  if (lightness <= MAX_LIGHTNESS) return color;
  const factor = (MAX_LIGHTNESS / lightness) ** (1 / GAMMA);
  return rgb(channels.map(channel => channel * factor));
}
