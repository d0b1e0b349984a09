/*
 * Shows the verification code next to a button that asks for another one, with the field for
 * typing it below. It keeps no state: code, typed text and error come in from the parent, and
 * presses and edits go back through the callbacks. Comparing the two texts is the parent's task as
 * well.
 */
import {View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {CustomTextInput} from '@/shared/fields/CustomTextInput';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoH4Component} from '@/shared/texts/SharedTextoH4Component';
import {Colors} from '@/theme/Colors';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  /**
   * Drawn as ordinary text with wide letter spacing, so it must be exactly the string that the
   * parent compares with.
   */
  captcha: string;
  onRefresh: () => void;
  codigoVerificacao: string;
  /**
   * Gets the text as typed. Upper and lower case count in the comparison, which is why the field
   * has automatic capitals and correction turned off.
   */
  onCodigoChange: (codigo: string) => void;
  /**
   * Marks the field, while `errorMessage` supplies the words. The screen derives both from the
   * same value, so they appear and vanish together.
   */
  error: boolean;
  errorMessage?: string;
}

export function AtualizarSenhaCaptchaComponent({captcha, onRefresh, ...props}: Props) {
  const {colors} = useTemaService();
  return (
    <SharedContainerListagemComponent flTouchable={false}>
      <View style={[styles.linha, {backgroundColor: colors.surfaceVariant}]}>
        <SharedTextoH4Component testID="captcha" textAlign="center" style={styles.codigo}>
          {captcha}
        </SharedTextoH4Component>
        <IconButton
          icon="refresh"
          size={45}
          iconColor={Colors.rollingStone}
          accessibilityLabel="Gerar outro código"
          onPress={onRefresh}
        />
      </View>
      <CustomTextInput
        mode="outlined"
        label="Código de verificação"
        accessibilityLabel="Código de verificação"
        placeholder="Digite o código de verificação"
        autoCapitalize="none"
        autoCorrect={false}
        value={props.codigoVerificacao}
        onChangeText={props.onCodigoChange}
        error={props.error}
        errorMessage={props.errorMessage}
      />
    </SharedContainerListagemComponent>
  );
}

const styles = ScaledSheet.create({
  linha: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: '63@ms',
    marginVertical: 10,
    borderRadius: 4,
  },
  codigo: {flex: 1, letterSpacing: 6},
});
