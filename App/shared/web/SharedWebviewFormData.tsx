import {View} from 'react-native';

import {formBody} from '../../core/http/formBody';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {PageSpace} from './PageSpace';
import {WebPage} from './WebPage';

interface Props {
  /** A ready page; it wins over the address. */
  cdHtml?: string;
  /** Where the form is posted to. */
  dsUrl?: string;
  params?: Record<string, unknown>;
  /** Shows the page at once, without the fields of a form. */
  byPassEncode?: boolean;
  /** Before a page that failed is loaded again. */
  onReload?: () => void;
}

/** The page that answers a posted form, or a ready one. A sheet around it has `canScroll` off. */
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
