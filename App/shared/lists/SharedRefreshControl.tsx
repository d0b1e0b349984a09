import {type ComponentProps} from 'react';
import {RefreshControl} from 'react-native';

import {useTemaService} from '../../theme/useTemaService';

type Props = Pick<ComponentProps<typeof RefreshControl>, 'refreshing' | 'onRefresh' | 'style' | 'children'>;

/** Pulling a list or a screen down loads it again: the `refreshControl` of any scrolling view. */
export function SharedRefreshControl(props: Props) {
  const {colors} = useTemaService();
  return (
    <RefreshControl {...props} colors={[colors.onSurface]} progressBackgroundColor={colors.surfaceVariant} />
  );
}
