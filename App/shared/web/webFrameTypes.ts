import type {Ref} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';

type WebFrameSource = {uri: string; method?: string; body?: string} | {html: string; baseUrl?: string};

export interface WebFrameHandle {
  reload: () => void;
  injectJavaScript: (script: string) => void;
}

export interface WebFrameProps {
  ref?: Ref<WebFrameHandle>;
  source: WebFrameSource;
  style?: StyleProp<ViewStyle>;
  /** Runs in the page once it has loaded. */
  script?: string;
  /** Gets the texts that the page sends with `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** Also called when Android has ended the page. Without it, such a page reloads, unless it has crashed. */
  onError?: () => void;
  onNavigationStateChange?: (navigation: {url: string; loading: boolean}) => void;
  onShouldStartLoadWithRequest?: (request: {url: string}) => boolean;
  failsOnHttpError?: boolean;
  blocksMixedContent?: boolean;
  /** On a phone, a page within a scrolling screen couldn't be scrolled otherwise. */
  nestedScrollEnabled?: boolean;
  /** Has no effect in the browser, which decides that itself. */
  playsWithoutTouch?: boolean;
}
