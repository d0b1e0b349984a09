import type {ReactNode, Ref} from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import {Metrics} from '@/theme/Metrics';
import {useTemaService} from '@/theme/useTemaService';
import {SharedRefreshControl} from '../lists/SharedRefreshControl';
import {hasContent, type LoadState} from './LoadState';
import {useMenuSpace} from './menuSpace';
import {readableWidth} from './readableWidth';

interface Props {
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
  /** Loaded again when the student pulls the screen down. */
  loads?: readonly LoadState<unknown>[];
  fundo?: string;
  style?: StyleProp<ViewStyle>;
  /** For backgrounds from edge to edge. Otherwise the content stays readably narrow on a tablet. */
  isFullWidth?: boolean;
}

/** For a screen that scrolls. One with a long list uses `SharedList` instead. */
export function ScreenFrame({ref, children, loads = [], fundo, style, isFullWidth = false}: Props) {
  const {colors} = useTemaService();
  const padding = isFullWidth ? 0 : Metrics.doubleBaseMargin;
  const paddingBottom = padding + useMenuSpace();
  return (
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      style={{backgroundColor: fundo ?? colors.background}}
      contentContainerStyle={[styles.fill, {padding, paddingBottom}]}
      refreshControl={
        loads.length ? (
          <SharedRefreshControl
            refreshing={loads.some(({flFetching, data}) => flFetching && hasContent(data))}
            onRefresh={() => loads.forEach(load => void load.fetch())}
          />
        ) : undefined
      }>
      <View style={[styles.fill, !isFullWidth && readableWidth, style]}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({fill: {flexGrow: 1}});
