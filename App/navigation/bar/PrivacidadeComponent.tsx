/*
 * Shows the privacy text inside a bottom sheet, with a link to the full policy and a button that
 * closes the sheet. The link doesn't open the address at once but goes through a dialog. The sheet
 * is closed through the ref that it passes in.
 */
import {StyleSheet, View} from 'react-native';

import {dialog} from '@/core/platform/dialog';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Metrics} from '@/theme/Metrics';

/**
 * Only OK opens the address. Cancelling or dismissing the dialog leaves the student in the sheet.
 */
function openPolicy() {
  dialog.alert(
    'Redirecionamento',
    'Você será redirecionado para um ambiente externo',
    [
      {text: 'Cancelar', style: 'cancel'},
      {text: 'OK', onPress: () => links.open(EnvironmentConfig.politicaPrivacidadeUrl)},
    ],
    {cancelable: true},
  );
}

export function PrivacidadeComponent({rbSheetRef}: Pick<BottomSheetContentProps, 'rbSheetRef'>) {
  // The link is a text within the text, so it wraps with the sentence. The spaces around it stand
  // in string literals, because JSX drops white space next to a line break and the words would run
  // together.
  return (
    <View style={styles.content}>
      <SharedTextoBody1Component>
        O Norvel coleta informações das atividades realizadas em nossas plataformas institucionais, para fins
        de acompanhamento pedagógico e controle acadêmico, de acordo com o Contrato de Prestação de Serviços
        Educacionais. Para maiores informações sobre o tratamento e a segurança dos seus dados, acesse o
        <SharedTextoBody1Component accessibilityRole="link" onPress={openPolicy} style={styles.link}>
          {' link externo'}
        </SharedTextoBody1Component>
        {' sobre a Política de Privacidade da Drovenalia.'}
      </SharedTextoBody1Component>
      <SharedButtonComponent mode="outlined" onPress={() => rbSheetRef.current?.close()} style={styles.close}>
        Fechar
      </SharedButtonComponent>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {padding: Metrics.marginMaxima, paddingBottom: 50},
  link: {fontWeight: '600', textDecorationLine: 'underline'},
  close: {marginTop: 20},
});
