import {useImperativeHandle, useRef, useState} from 'react';
import {WebView} from 'react-native-webview';

import {schemeOf} from '../../core/platform/phone/forbiddenAddress';
import {links} from '../../core/platform/phone/links';
import type {WebFrameProps} from './webFrameTypes';

const PAGE_SCHEMES = ['http', 'https', 'about', 'blob'];

/** A web page in the app: only the settings that all of them share. */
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
      // The view would hand all other addresses to the phone by itself, whatever their scheme.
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
      // Android ends pages in the background, and their view stays white for good. Whoever can offer to load it again
      // does so: by itself it would post its form once more. One that crashed would do so again.
      onRenderProcessGone={({nativeEvent: {didCrash}}) => {
        // Its load has ended, too, as before each error.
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
