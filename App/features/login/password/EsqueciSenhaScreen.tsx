import {StyleSheet} from 'react-native';

import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';
import {CustomWebView} from '../../../shared/web/CustomWebView';
import {Colors} from '../../../theme/Colors';

const source = {uri: `${EnvironmentConfig.baseFormulariosURL}/ead/forms/recuperar-senha/`};

/** The university's own form does all the work. */
export default function EsqueciSenhaScreen() {
  return <CustomWebView source={source} flBloquearConteudoMisto style={styles.pagina} />;
}

// The form is written for a white ground, in the dark scheme too.
const styles = StyleSheet.create({pagina: {backgroundColor: Colors.white}});
