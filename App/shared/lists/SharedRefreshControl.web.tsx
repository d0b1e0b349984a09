/*
 * Imitates pull-to-refresh with a plain view around the children. `usePullDown` watches that view,
 * reports how far it is pulled and asks for the refresh, and a spinner follows the distance.
 */
import {type ComponentProps, useRef} from 'react';
import {type HostInstance, StyleSheet, View} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {SharedActivityIndicatorComponent} from './SharedActivityIndicatorComponent';
import type {SharedRefreshControl as Phone} from './SharedRefreshControl';
import {usePullDown} from './usePullDown';

/** React Native's `RefreshControl` doesn't work in the browser. */
export function SharedRefreshControl({refreshing, onRefresh, style, children}: ComponentProps<typeof Phone>) {
  const {colors} = useTemaService();
  const area = useRef<HostInstance>(null);
  const pulled = usePullDown(area, () => onRefresh?.());
  // The spinner slides in from above: a pull of 10 puts it at -30, one of 56 at 16, where it also
  // rests during a refresh.
  const top = refreshing ? 16 : pulled - 40;
  return (
    <View ref={area} style={style}>
      {children}
      {(refreshing || pulled > 0) && (
        <View style={[styles.spinner, {top, backgroundColor: colors.surfaceVariant}]}>
          <SharedActivityIndicatorComponent />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: {position: 'absolute', alignSelf: 'center', padding: 8, borderRadius: 20, elevation: 3},
});
