import {useImperativeHandle, useRef, useState} from 'react';
import {WebView} from 'react-native-webview';

import {schemeOf} from '@/core/platform/phone/forbiddenAddress';
import {links} from '@/core/platform/phone/links';
import type {WebFrameProps} from './webFrameTypes';

const PAGE_SCHEMES = ['http', 'https', 'about', 'blob'];

export function WebFrame({
  ref,
  script,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
  onNavigationStateChange,
  onShouldStartLoadWithRequest,
  failsOnHttpError,
  blocksMixedContent,
  playsWithoutTouch = false,
  ...props
}: WebFrameProps) {
  const view = useRef<WebView<object>>(null);
  const [load, setLoad] = useState(0);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    injectJavaScript: code => view.current?.injectJavaScript(code),
  }));
  return (
    <WebView
      key={load}
      {...props}
      ref={view}
      // With any other list, the web view would open some addresses in another app without the check below.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({url}) => {
        if (onShouldStartLoadWithRequest?.({url}) === false) return false;
        const isPage = PAGE_SCHEMES.includes(schemeOf(url) ?? '');
        if (!isPage) void links.open(url);
        return isPage;
      }}
      injectedJavaScript={script}
      onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
      onLoadStart={() => onLoadStart?.()}
      onLoadEnd={() => onLoadEnd?.()}
      onError={() => onError?.()}
      onHttpError={() => failsOnHttpError && onError?.()}
      // Android may end a page in the background, which then stays white.
      onRenderProcessGone={({nativeEvent: {didCrash}}) => {
        // The web view itself also calls `onLoadEnd` when a page can't be loaded.
        onLoadEnd?.();
        // A page with `onError` isn't reloaded by itself, because that could post a form twice.
        if (onError) onError();
        // A page that has crashed would only crash again.
        else if (!didCrash) setLoad(count => count + 1);
      }}
      onNavigationStateChange={onNavigationStateChange}
      domStorageEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={!playsWithoutTouch}
      allowsFullscreenVideo
      javaScriptCanOpenWindowsAutomatically
      // Otherwise links for a new window open in the phone's browser, unchecked and signed out.
      setSupportMultipleWindows={false}
      mixedContentMode={blocksMixedContent ? 'never' : 'always'}
    />
  );
}
