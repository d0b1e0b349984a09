import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {CustomWebView} from '../../../shared/web/CustomWebView';

const source = {uri: `${EnvironmentConfig.baseFormulariosURL}/ead/forms/recuperar-senha/`};

/** The university's own form does all the work. */
export default function EsqueciSenhaScreen() {
  return <CustomWebView source={source} flBloquearConteudoMisto />;
}
