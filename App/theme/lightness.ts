import {processColor} from 'react-native';

// What red, green and blue contribute to the lightness that the eye perceives.
const WEIGHTS = [0.2126, 0.7152, 0.0722];
export const GAMMA = 2.2;

/** For small text on a light background. */
export const MAX_LIGHTNESS = 0.165;
/** For small text on a dark background. */
export const MIN_LIGHTNESS = 0.28;

/** From 0 to 255. Undefined for a text that names no colour. */
export function channelsOf(color: string): number[] | undefined {
  const value = processColor(color);
  return typeof value === 'number' ? [16, 8, 0].map(bits => (value >>> bits) & 255) : undefined;
}

/** From 0 (black) to 1 (white). */
export const lightnessOf = (channels: number[]) =>
  channels.reduce((sum, channel, index) => sum + WEIGHTS[index] * (channel / 255) ** GAMMA, 0);

export const rgb = (channels: number[]) => `rgb(${channels.map(Math.round).join(', ')})`;
