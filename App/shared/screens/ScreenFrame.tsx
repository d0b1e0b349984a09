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
  /** Gives access to the scrolling view, such as to scroll to its end. */
  ref?: Ref<ScrollViewInstance>;
  children: ReactNode;
  /** The requests that are sent again when the student pulls the screen down. */
  loads?: readonly LoadState<unknown>[];
  /** The background colour. If it is missing, that of the current appearance. */
  fundo?: string;
  /** The style of the content. */
  style?: StyleProp<ViewStyle>;
  /**
   * Lets the content fill the whole width and removes the margins. Set this if parts of the content have background
   * colours that reach from edge to edge. Otherwise the content stays narrow enough to be read easily on a tablet.
   */
  isFullWidth?: boolean;
}

/**
 * The frame of a screen that scrolls. It sets the background, the margins and the space for the menu button, and
 * loads the screen's data again when the student pulls it down. While the keyboard is open, the frame ends above it,
 * and the phone scrolls to the focused field. A screen with a long list uses `SharedList` instead.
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
