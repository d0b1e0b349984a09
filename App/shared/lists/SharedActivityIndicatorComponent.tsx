/*
 * Shows a spinner that screen readers announce as "Carregando", in the theme's `onSurface` colour
 * unless the caller passes another one.
 */
import type {ComponentProps} from 'react';
import {ActivityIndicator} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';

type Props = Pick<ComponentProps<typeof ActivityIndicator>, 'size' | 'color' | 'style'>;

export function SharedActivityIndicatorComponent({size = 'small', color, style}: Props) {
  const {colors} = useTemaService();
  return (
    <ActivityIndicator
      accessibilityLabel="Carregando"
      size={size}
      color={color ?? colors.onSurface}
      style={style}
    />
  );
}
