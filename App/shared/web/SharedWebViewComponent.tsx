import {Colors} from '@/theme/Colors';
import {PageSpace} from './PageSpace';
import type {WebFrameProps} from './webFrameTypes';
import {WebPage} from './WebPage';

interface Props extends Pick<WebFrameProps, 'onMessage' | 'onError' | 'nestedScrollEnabled' | 'style'> {
  dsUrl: string;
  /** The HTTP method. "GET" if missing, "POST" if empty. */
  method?: string;
  /**
   * A script that runs in the page once the page has loaded. What it passes to `ReactNativeWebView.postMessage`
   * arrives in `onMessage`.
   */
  injectedJs?: string;
}

/**
 * A tall web page. If it can't be loaded, a button loads it again. A sheet that contains this component needs
 * `canScroll={false}`, or the student couldn't scroll the page on a phone.
 */
export function SharedWebViewComponent({
  dsUrl,
  method = 'GET',
  injectedJs,
  onMessage,
  onError,
  nestedScrollEnabled,
  style,
}: Props) {
  return (
    <PageSpace style={style}>
      <WebPage
        source={{uri: dsUrl, method: method || 'POST'}}
        script={injectedJs}
        onMessage={onMessage}
        onError={onError}
        nestedScrollEnabled={nestedScrollEnabled}
        style={{flex: 1}}
        spinnerColor={Colors.gray}
        failsOnHttpError
      />
    </PageSpace>
  );
}
