/*
 * Renders a sheet's title in the theme's text colour, with the caption component's size and font
 * replaced by larger, bold ones.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Fonts} from '@/theme/Fonts';
import {useTemaService} from '@/theme/useTemaService';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';

export function SharedBottomSheetTitleComponent({children}: {children: ReactNode}) {
  const {colors} = useTemaService();
  // The role lets a screen reader announce the text as a heading.
  return (
    <SharedTextoCaptionComponent role="heading" style={[styles.title, {color: colors.onSurface}]}>
      {children}
    </SharedTextoCaptionComponent>
  );
}

const styles = StyleSheet.create({
  title: {
    marginVertical: 12,
    fontSize: Fonts.size.h6,
    fontFamily: Fonts.type.roboto,
    fontWeight: '700',
  },
});
