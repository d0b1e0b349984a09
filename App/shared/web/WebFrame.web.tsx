/*
 * Shows a page in an iframe behind the same props as the phone's web view. `useFramePage` decides
 * what the iframe loads, and messages between windows replace the web view's bridge: `frameScript`
 * goes in, `frameMessage` comes out.
 */
import {type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {View} from 'react-native';

import {ALLOW, SANDBOX, SANDBOX_OUTSIDE} from './sandbox';
import {isOutside, useFramePage} from './useFramePage';
import type {WebFrameProps} from './webFrameTypes';

export function WebFrame({ref, style, ...props}: WebFrameProps) {
  const [load, setLoad] = useState(0);
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // A new key mounts a new `Frame`, which also fetches the page again.
    reload: () => setLoad(count => count + 1),
    // The target is '*' because a sandboxed page without "allow-same-origin" has no origin that
    // could be named.
    injectJavaScript: frameScript => frame.current?.contentWindow?.postMessage({frameScript}, '*'),
  }));
  return (
    <View style={style}>
      <Frame key={load} frame={frame} {...props} />
    </View>
  );
}

function Frame({
  frame,
  ...props
}: Omit<WebFrameProps, 'ref' | 'style'> & {frame: RefObject<HTMLIFrameElement | null>}) {
  const {source, onMessage, onLoadStart, onLoadEnd, onNavigationStateChange} = props;
  const page = useFramePage(props);
  const url = 'uri' in source ? source.uri : (source.baseUrl ?? 'about:blank');

  // An effect event sees the latest callbacks, so a new callback alone doesn't announce another
  // start.
  const start = useEffectEvent(() => {
    onLoadStart?.();
    onNavigationStateChange?.({url, loading: true});
  });
  useEffect(() => start(), [url]);

  const receive = useEffectEvent(({source: sender, data}: MessageEvent) => {
    // The window receives messages from other senders too; only this iframe's own count.
    if (sender === frame.current?.contentWindow && typeof data?.frameMessage === 'string')
      onMessage?.(data.frameMessage);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  // Nothing is drawn while a page is still being fetched.
  if (!page) return null;
  return (
    <iframe
      ref={frame}
      title="Página da web"
      {...page}
      sandbox={'src' in page && isOutside(page.src) ? SANDBOX_OUTSIDE : SANDBOX}
      allow={ALLOW}
      style={FRAME}
      onLoad={() => {
        // Also runs when the user follows a link inside the frame, but `url` remains the address
        // from `source`.
        onLoadEnd?.();
        onNavigationStateChange?.({url, loading: false});
      }}
    />
  );
}

const FRAME = {border: 0, width: '100%', flex: 1, minHeight: 0} as const;
