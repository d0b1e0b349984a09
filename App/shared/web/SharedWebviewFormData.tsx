import {View} from 'react-native';

import {SharedActivityIndicatorComponent} from '../lists/SharedActivityIndicatorComponent';
import {formBody} from '../../core/http/formBody';
import {EspacoPagina} from './EspacoPagina';
import {PaginaWeb} from './PaginaWeb';

interface Props {
  /** A ready page; it wins over the address. */
  cdHtml?: string;
  /** Where the form is posted to. */
  dsUrl?: string;
  params?: Record<string, unknown>;
  /** Shows the page at once, without the fields of a form. */
  byPassEncode?: boolean;
  /** Before a page that failed is loaded again. */
  onRecarregar?: () => void;
}

/** The page that answers a posted form, or a ready one. A sheet around it has `flRolagem` off. */
export function SharedWebviewFormData({
  cdHtml,
  dsUrl = '',
  params = {},
  byPassEncode = false,
  onRecarregar,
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
    <EspacoPagina>
      <PaginaWeb
        source={cdHtml || !dsUrl ? {html: cdHtml ?? ''} : {uri: dsUrl, method: 'POST', body}}
        style={{flex: 1}}
        onRecarregar={onRecarregar}
      />
    </EspacoPagina>
  );
}
