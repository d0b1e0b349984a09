import {Dimensions} from 'react-native';

// The screens are designed for a phone of this size.
const DESIGN_WIDTH = 360;
const DESIGN_HEIGHT = 720;
// Keeps texts on a large tablet about a quarter larger than on a phone, not twice as large.
const DEFAULT_FACTOR = 0.25;

function screen() {
  const {width, height} = Dimensions.get('window');
  return {short: Math.min(width, height), long: Math.max(width, height)};
}

export const scale = (size: number) => (size * screen().short) / DESIGN_WIDTH;

export const verticalScale = (size: number) => (size * screen().long) / DESIGN_HEIGHT;

/** Goes only part of the way from the design size to `scale`. */
export const moderateScale = (size: number, factor = DEFAULT_FACTOR) => size + (scale(size) - size) * factor;
