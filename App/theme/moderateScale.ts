import {Dimensions} from 'react-native';

// The phone for which the screens were designed, in points.
const DESIGN_WIDTH = 360;
const DESIGN_HEIGHT = 720;
// Without it, texts on a large tablet would become twice as large as on a phone.
const DEFAULT_FACTOR = 0.25;

function screen() {
  const {width, height} = Dimensions.get('window');
  return {short: Math.min(width, height), long: Math.max(width, height)};
}

export const scale = (size: number) => (size * screen().short) / DESIGN_WIDTH;

export const verticalScale = (size: number) => (size * screen().long) / DESIGN_HEIGHT;

/** Applies only `factor` of the change that `scale` would make. */
export const moderateScale = (size: number, factor = DEFAULT_FACTOR) => size + (scale(size) - size) * factor;
