import type {ComponentProps, Ref} from 'react';
import {StyleSheet} from 'react-native';

import {PaginaWeb} from './PaginaWeb';
import type {WebFrameHandle, WebFrameProps} from './webFrameTypes';

interface Props extends Pick<
  ComponentProps<typeof PaginaWeb>,
  | 'source'
  | 'style'
  | 'onLoadStart'
  | 'onLoadEnd'
  | 'onNavigationStateChange'
  | 'flBloquearConteudoMisto'
  | 'nestedScrollEnabled'
  | 'flTocarSemToque'
  | 'onRecarregar'
> {
  shouldStartLoadWithRequestHandler?: WebFrameProps['onShouldStartLoadWithRequest'];
  /** Gets the view's handle, and null when the view goes. */
  onRef?: Ref<WebFrameHandle>;
}

/** A page that fills its place: an address, or a page that the screen builds. */
export function CustomWebView({style, onRef, shouldStartLoadWithRequestHandler, ...props}: Props) {
  return (
    <PaginaWeb
      {...props}
      ref={onRef}
      style={[styles.pagina, style]}
      onShouldStartLoadWithRequest={shouldStartLoadWithRequestHandler}
    />
  );
}

const styles = StyleSheet.create({pagina: {flex: 1, width: '100%', minHeight: '100%'}});
