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
  /** A script that runs in the page once the page has loaded. */
  script?: string;
  /** Gets the texts that the page sends with `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /**
   * Called if the page couldn't be loaded or Android has ended it. If this is missing, a page that Android has ended
   * is loaded again by itself.
   */
  onError?: () => void;
  onNavigationStateChange?: (navigation: {url: string; loading: boolean}) => void;
  /** Called before the page opens another address. If it returns false, the address isn't opened. */
  onShouldStartLoadWithRequest?: (request: {url: string}) => boolean;
  /** Whether an answer such as 404 or 500 counts as a failure and calls `onError`. */
  failsOnHttpError?: boolean;
  /**
   * Whether an https page is kept from loading pictures, scripts and other parts over http, which isn't encrypted.
   */
  blocksMixedContent?: boolean;
  /**
   * Lets the student scroll the page even if it stands in a scrolling screen. On a phone it couldn't be scrolled
   * otherwise.
   */
  nestedScrollEnabled?: boolean;
  /**
   * Lets sound and video start without a touch. In the browser it has no effect, because the browser decides that
   * itself.
   */
  playsWithoutTouch?: boolean;
}
