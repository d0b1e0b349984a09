/*
 * Draws the heading of the exam booking screen with a help button that calls onFaq. It serves both
 * the loading view and the loaded list.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';

export const TituloDaListagem = ({onFaq}: {onFaq: () => void}) => (
  <View style={styles.linha}>
    <View style={styles.titulo}>
      <SharedTituloTelaComponent
        dsTitulo="Agendamento Avaliação Digital"
        dsSubtitulo="Aqui você pode visualizar as avaliações digitais disponíveis para agendamento, os agendamentos realizados e também as avaliações encerradas."
      />
    </View>
    <IconButton
      icon="help-circle"
      iconColor={Colors.cello}
      containerColor={Colors.white}
      accessibilityLabel="Dúvidas frequentes"
      size={28}
      onPress={onFaq}
    />
  </View>
);

/**
 * The title takes the width left by the button, so the long subtitle wraps beside it.
 */
const styles = StyleSheet.create({linha: {flexDirection: 'row'}, titulo: {flex: 1}});
