import {useImperativeHandle, useRef, useState} from 'react';
import {WebView} from 'react-native-webview';

import {schemeOf} from '@/core/platform/phone/forbiddenAddress';
import {links} from '@/core/platform/phone/links';
import type {WebFrameProps} from './webFrameTypes';

const PAGE_SCHEMES = ['http', 'https', 'about', 'blob'];

/** A web page in the app, with the settings that all web pages share. */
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
      // Lists all addresses as allowed, so that `onShouldStartLoadWithRequest` below can check each of them. If an
      // address weren't in this list, the web view would open it in another app without a check.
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
      // Android may end a page while the app is in the background. The web view then stays white.
      //
      // - If the screen has passed `onError`, it is called, and the student can load the page again. The page isn't
      //   loaded by itself, because that could post its form a second time.
      // - Without `onError`, the page is loaded again by itself. A page that has crashed isn't, because it would only
      //   crash again.
      onRenderProcessGone={({nativeEvent: {didCrash}}) => {
        // Calls `onLoadEnd` first, as the web view itself does when a page can't be loaded.
        onLoadEnd?.();
        if (onError) onError();
        else if (!didCrash) setLoad(count => count + 1);
      }}
      onNavigationStateChange={onNavigationStateChange}
      domStorageEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={!playsWithoutTouch}
      allowsFullscreenVideo
      javaScriptCanOpenWindowsAutomatically
      setSupportMultipleWindows={false}
      mixedContentMode={blocksMixedContent ? 'never' : 'always'}
    />
  );
}
