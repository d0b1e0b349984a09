import type {ReactNode, Ref} from 'react';
import {
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import {Metrics} from '../../theme/Metrics';
import {useTemaService} from '../../theme/useTemaService';
import {SharedRefreshControl} from '../lists/SharedRefreshControl';
import {hasContent, type LoadState} from './LoadState';
import {useMenuSpace} from './menuSpace';
import {readableWidth} from './readableWidth';

interface Props {
  /** Scrolls the screen. */
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
  /** What pulling the screen down loads again. */
  loads?: readonly LoadState<unknown>[];
  /** The ground; without it that of the appearance. */
  fundo?: string;
  /** Style of the content. */
  style?: StyleProp<ViewStyle>;
  /** The content brings grounds of its own, which reach from edge to edge on a tablet too. */
  isFullWidth?: boolean;
}

/**
 * The frame of a screen that scrolls. The window ends above the keyboard, and the phone keeps the focused field in
 * sight. A long list is a frame of its own: `SharedList`.
 */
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
