import {StyleSheet} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {CustomWebView} from '@/shared/web/CustomWebView';
import {Colors} from '@/theme/Colors';

const source = {uri: `${EnvironmentConfig.baseFormulariosURL}/ead/forms/recuperar-senha/`};

export default function EsqueciSenhaScreen() {
  return <CustomWebView source={source} blocksMixedContent style={styles.pagina} />;
}

// The web form needs a white background, in the dark theme as well.
const styles = StyleSheet.create({pagina: {backgroundColor: Colors.white}});
