/*
 * Margins, paddings and font sizes that follow the size of the window. Most helpers take a
 * percentage, of the window's width through `w` or of its height through `h`. The ready constants
 * are computed once when the module loads, while the functions measure the window at each call.
 */
import type {ReactNode} from 'react';
import {Dimensions, View} from 'react-native';

import {moderateScale, verticalScale} from './moderateScale';
import type {ScaledSize} from './ScaledSheet';

// Of the diagonal of a phone's screen, in points.
const ONE_PERCENT = 9;

/**
 * On a window 400 wide, `w(5)` is 20.
 */
const w = (percent: number) => (Dimensions.get('window').width * percent) / 100;
const h = (percent: number) => (Dimensions.get('window').height * percent) / 100;

const mr = (n: number) => ({marginRight: w(n)});
const mt = (n: number) => ({marginTop: h(n)});
const mb = (n: number) => ({marginBottom: h(n)});

export const Spacing = {
  mr2: mr(2),
  mr5: mr(5),
  mr05: {marginRight: h(1)},
  mt1: mt(1),
  mt2: mt(2),
  mt4: mt(4),
  mt5: mt(5),
  mb1: mb(1),
  mb2: mb(2),
  m: (n: number) => ({margin: h(n)}),
  mt,
  mb,
  mtb: (n: number) => ({marginTop: h(n), marginBottom: h(n)}),
  mr,
  ml: (n: number) => ({marginLeft: w(n)}),
  // Measured by the height, so that the gap at the sides equals the one that `mtb` leaves above
  // and below for the same number.
  mlrh: (n: number) => ({marginLeft: h(n), marginRight: h(n)}),
  p: (n: number) => ({padding: h(n)}),
  pt: (n: number) => ({paddingTop: h(n)}),
  pb: (n: number) => ({paddingBottom: h(n)}),
  ptb: (n: number) => ({paddingTop: h(n), paddingBottom: h(n)}),
  pr: (n: number) => ({paddingRight: w(n)}),
  pl: (n: number) => ({paddingLeft: w(n)}),
  plr: (n: number) => ({paddingLeft: w(n), paddingRight: w(n)}),
  prh: (n: number) => ({paddingRight: h(n)}),
  plh: (n: number) => ({paddingLeft: h(n)}),
  plrh: (n: number) => ({paddingLeft: h(n), paddingRight: h(n)}),
  // `fontSize(2)` is a design size of 18, which `moderateScale` then adapts to the screen.
  fontSize: (n: number) => ({fontSize: moderateScale(n * ONE_PERCENT)}),
  fonts: {
    /** Works only in styles created with `ScaledSheet`. */
    size: (n: number, factor = '0.3'): {fontSize: ScaledSize} => ({
      fontSize: `${n}@ms${factor as `${number}`}`,
    }),
    verticalScale: (n: number) => ({fontSize: verticalScale(n)}),
    moderateScale: (n: number) => ({fontSize: moderateScale(n)}),
  },
  // Here the numbers are plain points, not percentages.
  paddingTopBottomToComponent: (child: ReactNode, top = 5, bottom = 5) => (
    <View style={{paddingTop: top, paddingBottom: bottom}}>{child}</View>
  ),
};
