import {Colors} from '../../theme/Colors';
import {PageSpace} from './PageSpace';
import type {WebFrameProps} from './webFrameTypes';
import {WebPage} from './WebPage';

interface Props extends Pick<WebFrameProps, 'onMessage' | 'onError' | 'nestedScrollEnabled' | 'style'> {
  dsUrl: string;
  /** An empty one posts. */
  method?: string;
  /** Runs in the page once it has loaded; `ReactNativeWebView.postMessage` answers to `onMessage`. */
  injectedJs?: string;
}

/** An address in a tall view, with a way to load it again when it failed. A sheet around it has `canScroll` off. */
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
