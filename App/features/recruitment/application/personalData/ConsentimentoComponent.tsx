/*
 * Draws the consent to the privacy policy as one large checkbox, with a link to the policy inside
 * its text. A press anywhere on the row reports to `onAceitar`, and the state comes back through
 * `flAceito`, as nothing is stored here.
 */
import {StyleSheet, View} from 'react-native';
import {Checkbox} from 'react-native-paper';

import {TouchableChoice} from '@/shared/buttons/TouchableChoice';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';

interface Props {
  flAceito: boolean;
  /**
   * Called on each press, whether the box is ticked or not, so the owner has to toggle the value.
   */
  onAceitar: () => void;
  onAbrirPolitica: () => void;
}

/**
 * The mark only displays the state and has no press handler. `Checkbox.Android` gives it the same
 * Material look on both platforms.
 */
export const ConsentimentoComponent = ({flAceito, onAceitar, onAbrirPolitica}: Props) => (
  <TouchableChoice
    accessibilityRole="checkbox"
    accessibilityLabel="Li e aceito a Política de Privacidade"
    checked={flAceito}
    onPress={onAceitar}
    mark={
      <Checkbox.Android
        status={flAceito ? 'checked' : 'unchecked'}
        color={Colors.white}
        uncheckedColor={Colors.white}
      />
    }>
    <View style={styles.texto}>
      <SharedTextoBody1Component style={styles.branco}>
        Li e aceito a{' '}
        <SharedTextoBody1Component
          accessibilityRole="link"
          style={[styles.branco, styles.link]}
          onPress={event => {
            // Keeps the press on the link from also reaching the row, which would change the
            // consent.
            event.stopPropagation();
            onAbrirPolitica();
          }}>
          Política de Privacidade
        </SharedTextoBody1Component>
        . Autorizo a coleta e o tratamento de meus dados pessoais pela DROVENALIA, seu grupo econômico,
        instituições de ensino e parceiros.
      </SharedTextoBody1Component>
    </View>
  </TouchableChoice>
);

const styles = StyleSheet.create({
  texto: {flex: 1},
  branco: {color: Colors.white},
  link: {fontWeight: 'bold', textDecorationLine: 'underline'},
});
