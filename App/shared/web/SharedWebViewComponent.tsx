import {Colors} from '../../theme/Colors';
import {EspacoPagina} from './EspacoPagina';
import {PaginaWeb} from './PaginaWeb';
import type {WebFrameProps} from './webFrameTypes';

interface Props extends Pick<WebFrameProps, 'onMessage' | 'onError' | 'nestedScrollEnabled' | 'style'> {
  dsUrl: string;
  /** An empty one posts. */
  method?: string;
  /** Runs in the page once it has loaded; `ReactNativeWebView.postMessage` answers to `onMessage`. */
  injectedJs?: string;
}

/** An address in a tall view, with a way to load it again when it failed. A sheet around it has `flRolagem` off. */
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
    <EspacoPagina style={style}>
      <PaginaWeb
        source={{uri: dsUrl, method: method || 'POST'}}
        script={injectedJs}
        onMessage={onMessage}
        onError={onError}
        nestedScrollEnabled={nestedScrollEnabled}
        style={{flex: 1}}
        corIndicador={Colors.gray}
        flRecusarErroHttp
      />
    </EspacoPagina>
  );
}
