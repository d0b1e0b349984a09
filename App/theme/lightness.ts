import {processColor} from 'react-native';

// How much red, green and blue contribute to the lightness that the eye perceives.
const WEIGHTS = [0.2126, 0.7152, 0.0722];
export const GAMMA = 2.2;

/** Small text on a light background can be read only in colours that are at most this light. */
export const MAX_LIGHTNESS = 0.165;
/** Small text on a dark background can be read only in colours that are at least this light. */
export const MIN_LIGHTNESS = 0.28;

/**
 * The red, green and blue parts of a colour, each from 0 to 255. Undefined for a colour that only the phone can
 * resolve.
 */
export function channelsOf(color: string): number[] | undefined {
  const value = processColor(color);
  return typeof value === 'number' ? [16, 8, 0].map(bits => (value >>> bits) & 255) : undefined;
}

/** The lightness of a colour as the eye perceives it, from 0 (black) to 1 (white). */
export const lightnessOf = (channels: number[]) =>
  channels.reduce((sum, channel, index) => sum + WEIGHTS[index] * (channel / 255) ** GAMMA, 0);

export const rgb = (channels: number[]) => `rgb(${channels.map(Math.round).join(', ')})`;
