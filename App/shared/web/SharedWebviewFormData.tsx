import {View} from 'react-native';

import {formBody} from '@/core/http/formBody';
import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {PageSpace} from './PageSpace';
import {WebPage} from './WebPage';

interface Props {
  /** The HTML of the page. If it is given, nothing is loaded from `dsUrl`. */
  cdHtml?: string;
  /** The address that the form is posted to. */
  dsUrl?: string;
  params?: Record<string, unknown>;
  /**
   * Whether the page is opened at once, without posting any fields. Otherwise a loading indicator is shown until
   * `params` has a field.
   */
  byPassEncode?: boolean;
  /** Called when the student presses the button that loads a failed page again. */
  onReload?: () => void;
}

/**
 * Posts a form and shows the page that the server answers with. If `cdHtml` is given, shows that page instead. A
 * sheet that contains this component needs `canScroll={false}`, or the student couldn't scroll the page on a phone.
 */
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
