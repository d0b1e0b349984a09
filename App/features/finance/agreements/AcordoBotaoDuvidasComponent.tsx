/*
 * Invites the student to ask for help and opens WhatsApp with a message about negotiation options
 * already written.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {escreverNoWhatsApp} from '../escreverNoWhatsApp';

export const AcordoBotaoDuvidasComponent = () => (
  <View style={styles.ajuda}>
    <SharedTextoSpanComponent textAlign="center">
      {'Em caso de dúvidas, entre em contato pelo\nWhatsApp clicando no botão abaixo.'}
    </SharedTextoSpanComponent>
    <IconButton
      icon="whatsapp"
      size={30}
      iconColor={Colors.green}
      accessibilityLabel="WhatsApp"
      style={styles.botao}
      onPress={() => void escreverNoWhatsApp('Quero verificar as opções de negociação.')}
    />
  </View>
);

/**
 * The icon is only 30 points wide, so the minimum size keeps the area that can be pressed at 48 by
 * 48.
 */
const styles = StyleSheet.create({
  ajuda: {alignItems: 'center'},
  botao: {minWidth: 48, minHeight: 48},
});
