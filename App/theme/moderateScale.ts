import {Dimensions} from 'react-native';

// The size in points of the phone for which the screens were designed.
const DESIGN_WIDTH = 360;
const DESIGN_HEIGHT = 720;
// On a large tablet texts become about a quarter larger than on a phone. Without this factor they would become twice
// as large.
const DEFAULT_FACTOR = 0.25;

function screen() {
  const {width, height} = Dimensions.get('window');
  return {short: Math.min(width, height), long: Math.max(width, height)};
}

export const scale = (size: number) => (size * screen().short) / DESIGN_WIDTH;

export const verticalScale = (size: number) => (size * screen().long) / DESIGN_HEIGHT;

/** Adapts a size to the screen, but less than `scale` does: a factor of 0.25 applies a quarter of the difference. */
export const moderateScale = (size: number, factor = DEFAULT_FACTOR) => size + (scale(size) - size) * factor;
