/*
 * Gives the pull-to-refresh spinner the theme's colours. They stand after the spread properties
 * and act on Android, where `colors` takes a list.
 */
import {type ComponentProps} from 'react';
import {RefreshControl} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';

type Props = Pick<ComponentProps<typeof RefreshControl>, 'refreshing' | 'onRefresh' | 'style' | 'children'>;

export function SharedRefreshControl(props: Props) {
  const {colors} = useTemaService();
  return (
    <RefreshControl {...props} colors={[colors.onSurface]} progressBackgroundColor={colors.surfaceVariant} />
  );
}
