import {Colors} from '../../theme/Colors';
import {EspacoPagina, paginaStyles} from './EspacoPagina';
import {PaginaWeb} from './PaginaWeb';
import type {WebFrameProps} from './webFrameTypes';

interface Props extends Pick<WebFrameProps, 'onMessage' | 'style'> {
  dsUrl: string;
  /** An empty one posts. */
  method?: string;
  /** Runs in the page once it has loaded; `ReactNativeWebView.postMessage` answers to `onMessage`. */
  injectedJs?: string;
}

/** An address in a tall view, with a way to load it again when it failed. */
export function SharedWebViewComponent({dsUrl, method = 'GET', injectedJs, onMessage, style}: Props) {
  return (
    <EspacoPagina>
      <PaginaWeb
        source={{uri: dsUrl, method: method || 'POST'}}
        script={injectedJs}
        onMessage={onMessage}
        style={[paginaStyles.pagina, style]}
        corIndicador={Colors.gray}
        flRecusarErroHttp
      />
    </EspacoPagina>
  );
}
