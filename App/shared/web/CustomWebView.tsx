/*
 * Makes a `WebPage` fill its parent and exposes only some of its props, with the ref and the check
 * before a load under names of their own.
 */
import type {ComponentProps, Ref} from 'react';
import {StyleSheet} from 'react-native';

import type {WebFrameHandle, WebFrameProps} from './webFrameTypes';
import {WebPage} from './WebPage';

/**
 * `script`, `onMessage`, `onError` and `failsOnHttpError` are left out, so the compiler rejects
 * them here.
 */
interface Props extends Pick<
  ComponentProps<typeof WebPage>,
  | 'source'
  | 'style'
  | 'onLoadStart'
  | 'onLoadEnd'
  | 'onNavigationStateChange'
  | 'blocksMixedContent'
  | 'nestedScrollEnabled'
  | 'playsWithoutTouch'
  | 'onReload'
> {
  shouldStartLoadWithRequestHandler?: WebFrameProps['onShouldStartLoadWithRequest'];
  onRef?: Ref<WebFrameHandle>;
}

/**
 * The caller's `style` comes after the default one and wins where both set a value.
 */
export function CustomWebView({style, onRef, shouldStartLoadWithRequestHandler, ...props}: Props) {
  return (
    <WebPage
      {...props}
      ref={onRef}
      style={[styles.page, style]}
      onShouldStartLoadWithRequest={shouldStartLoadWithRequestHandler}
    />
  );
}

const styles = StyleSheet.create({page: {flex: 1, width: '100%', minHeight: '100%'}});
