/*
 * Draws a bar with two ways to get help, WhatsApp and the telephone, with a thin line between
 * them. It opens nothing itself, but hands both presses to the caller's callbacks.
 */
import {StyleSheet, View} from 'react-native';

import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  onAbrirWhatsApp: () => void;
  onAbrirTelefone: () => void;
}

export function RodapeDeContato({onAbrirWhatsApp, onAbrirTelefone}: Props) {
  const {colors} = useTemaService();
  const icone = {type: 'MaterialCommunityIcons', size: 32};
  // The number on the screen and the number that the list's state hook dials come from the same
  // setting, so change it there and not in this text.
  return (
    <View style={[styles.rodape, {backgroundColor: colors.surface}]}>
      <TouchableDebounce onPress={onAbrirWhatsApp} style={styles.contato}>
        <SharedIconComponent {...icone} name="whatsapp" color={Colors.green} />
        <SharedTextoSpanComponent style={styles.texto}>
          Dúvidas? Fale com{'\n'}a gente no Whats
        </SharedTextoSpanComponent>
      </TouchableDebounce>
      <View style={styles.divisoria} />
      <View style={styles.metade}>
        <SharedTextoSpanComponent>... Ou pelo telefone</SharedTextoSpanComponent>
        <TouchableDebounce onPress={onAbrirTelefone} style={styles.contato}>
          <SharedIconComponent {...icone} name="phone" />
          <SharedTextoSpanComponent style={[styles.texto, styles.negrito]}>
            {EnvironmentConfig.telefoneCaptacao}
          </SharedTextoSpanComponent>
        </TouchableDebounce>
      </View>
    </View>
  );
}

/**
 * The negative offset casts the shadow upwards, onto the content above the bar. React Native
 * doesn't shrink items by default, so `flexShrink` is what lets long texts wrap instead of pushing
 * the other contact off the screen. The dividing line has no height of its own and gets that of
 * the row through `stretch`.
 */
const styles = StyleSheet.create({
  rodape: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.15)',
  },
  contato: {flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 1},
  metade: {flexShrink: 1},
  texto: {flexShrink: 1},
  negrito: {fontWeight: 'bold'},
  divisoria: {width: 1, alignSelf: 'stretch', backgroundColor: Colors.frost},
});
