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
  /** What the page posts with `ReactNativeWebView.postMessage`. */
  onMessage?: (message: string) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** The page could not be loaded, or is gone. Without it a page that Android has ended is loaded anew. */
  onError?: () => void;
  onNavigationStateChange?: (navigation: {url: string; loading: boolean}) => void;
  /** False keeps the view where it is. */
  onShouldStartLoadWithRequest?: (request: {url: string}) => boolean;
  /** An answer such as 404 or 500 counts as a page that could not be loaded. */
  failsOnHttpError?: boolean;
  /** Leaves out what an https page loads over plain http. */
  blocksMixedContent?: boolean;
  /** On a phone a page within a scrolling screen would not scroll by itself. */
  nestedScrollEnabled?: boolean;
  /** Sound and video may begin without a touch; browsers decide that by themselves. */
  playsWithoutTouch?: boolean;
}
