/*
 * Checks the scaling functions, the style sheet notation and the percentage spacing against
 * windows of known size.
 */
import {Dimensions} from 'react-native';

import {Borders} from './Borders';
import {moderateScale, scale, verticalScale} from './moderateScale';
import {ScaledSheet} from './ScaledSheet';
import {Spacing} from './Spacing';

/**
 * Must run before the sizes are computed, since the functions under test measure the window when
 * called.
 */
const open = (width: number, height: number) =>
  jest.spyOn(Dimensions, 'get').mockReturnValue({width, height, scale: 1, fontScale: 1});

afterEach(() => jest.restoreAllMocks());

// On the tablet the short side gives 100 * 720 / 360 = 200 and the long one 100 * 1080 / 720 =
// 150. A factor of 0.25 keeps a quarter of the growth, hence 125. Turning the tablet changes
// nothing.
it.each([
  {window: 'the design size', size: [360, 720], scaled: 100, vertical: 100, moderate: 100, half: 100},
  {window: 'a tablet', size: [720, 1080], scaled: 200, vertical: 150, moderate: 125, half: 150},
  {window: 'a tablet on its side', size: [1080, 720], scaled: 200, vertical: 150, moderate: 125, half: 150},
])('scales 100 on $window', ({size: [width, height], scaled, vertical, moderate, half}) => {
  open(width, height);
  expect([scale(100), verticalScale(100), moderateScale(100), moderateScale(100, 0.5)]).toEqual([
    scaled,
    vertical,
    moderate,
    half,
  ]);
});

// The short side doubles sizes here, so 12 grows by a quarter to 15, -10 by half to -15, and 10 by
// 0.3 to 13.
it('reads scaled sizes in a style sheet and leaves other texts alone', () => {
  open(720, 1080);
  const styles = ScaledSheet.create({
    merged: Borders.border,
    title: {fontSize: '12@ms', width: '50%', marginTop: '-10@ms0.5', shadowOffset: {width: 0, height: 2}},
    name: {...Spacing.fonts.size(10), color: 'red'},
  });
  expect(styles).toEqual({
    merged: Borders.border,
    title: {fontSize: 15, width: '50%', marginTop: -15, shadowOffset: {width: 0, height: 2}},
    name: {fontSize: 13, color: 'red'},
  });
});

// `mlrh(1)` is 8 from the height of 800, `plr(2)` is 8 from the width of 400.
it('takes spacing in percent of the window', () => {
  open(400, 800);
  expect([Spacing.mt(5), Spacing.ml(5), Spacing.mlrh(1), Spacing.plr(2)]).toEqual([
    {marginTop: 40},
    {marginLeft: 20},
    {marginLeft: 8, marginRight: 8},
    {paddingLeft: 8, paddingRight: 8},
  ]);
});
