import {View} from 'react-native';

import {formBody} from '@/core/http/formBody';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {PageSpace} from './PageSpace';
import {WebPage} from './WebPage';

interface Props {
  cdHtml?: string;
  dsUrl?: string;
  params?: Record<string, unknown>;
  /** Opens the page at once, without `params`. */
  byPassEncode?: boolean;
  onReload?: () => void;
}

/** A sheet around it needs `canScroll={false}`, or the student couldn't scroll the page on a phone. */
export function SharedWebviewFormData({
  cdHtml,
  dsUrl = '',
  params = {},
  byPassEncode = false,
  onReload,
}: Props) {
  const body = byPassEncode ? undefined : formBody(params);
  if (body === '') {
    return (
      <View style={{flex: 1}}>
        <SharedActivityIndicatorComponent />
      </View>
    );
  }
  return (
    <PageSpace>
      <WebPage
        source={cdHtml || !dsUrl ? {html: cdHtml ?? ''} : {uri: dsUrl, method: 'POST', body}}
        style={{flex: 1}}
        onReload={onReload}
      />
    </PageSpace>
  );
}
