/*
 * Shows an address as a page with a height of its own, a grey spinner and an optional script. An
 * HTTP error such as 404 counts as a failure, so `WebPage` offers a reload instead of showing the
 * server's error page.
 */
import {Colors} from '@/theme/Colors';
import {PageSpace} from './PageSpace';
import type {WebFrameProps} from './webFrameTypes';
import {WebPage} from './WebPage';

interface Props extends Pick<WebFrameProps, 'onMessage' | 'onError' | 'nestedScrollEnabled' | 'style'> {
  dsUrl: string;
  method?: string;
  injectedJs?: string;
}

/** A sheet around it needs `canScroll={false}`, or the student couldn't scroll the page on a phone. */
export function SharedWebViewComponent({
  dsUrl,
  method = 'GET',
  injectedJs,
  onMessage,
  onError,
  nestedScrollEnabled,
  style,
}: Props) {
  // The default covers only an undefined `method`; an empty one becomes POST below.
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
