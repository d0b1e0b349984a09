/*
 * A scroll view with a default margin and a background that follows the theme; the caller's style
 * comes last and wins.
 */
import type {ComponentProps} from 'react';
import type {DimensionValue} from 'react-native';
import {ScrollView} from 'react-native-gesture-handler';

import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';

interface Props extends ComponentProps<typeof ScrollView> {
  margin?: DimensionValue | '';
}

export function SharedScrollViewComponent({margin, style, ...props}: Props) {
  const {colors} = useTemaService();
  // A missing or empty margin becomes 10, but 0 is kept, which a plain check for falsy values
  // would lose.
  const own = {
    flex: 1,
    height: '100%',
    margin: margin === undefined || margin === null || margin === '' ? 10 : margin,
    backgroundColor: colors.isDarkMode ? colors.background : Colors.white,
  } as const;
  return <ScrollView {...props} style={[own, style]} />;
}
