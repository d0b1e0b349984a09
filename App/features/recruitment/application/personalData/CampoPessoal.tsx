/*
 * Draws one text field of the personal data, tied to the shared form data by the name in `campo`.
 * It reads and changes just that entry, and shows the form's error below if the error belongs to
 * it.
 */
import {StyleSheet, View} from 'react-native';

import {CustomTextInput, type CustomTextInputProps} from '@/shared/fields/CustomTextInput';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {useDadosPessoais} from '../../flow/CaptacaoInscricaoContext';
import type {DadosPessoais} from '../../flow/criarFluxo';
import {FundoDoCampo} from '../FundoDoCampo';

interface Props extends Pick<CustomTextInputProps, 'mask' | 'keyboardType' | 'autoCapitalize'> {
  campo: keyof DadosPessoais;
  rotulo: string;
  /**
   * The form has at most one error and hands it to every field. Only the field with the same
   * `campo` shows it.
   */
  erro?: {campo: keyof DadosPessoais; mensagem: string};
}

/**
 * `entrada` is spread first, so the fixed props of the input win over it. The error is a polite
 * live region, which lets a screen reader announce it without interrupting.
 */
export function CampoPessoal({campo, rotulo, erro, ...entrada}: Props) {
  const [valor, mudar] = useDadosPessoais(dados => dados[campo]);
  return (
    <View>
      <FundoDoCampo>
        <CustomTextInput
          {...entrada}
          mode="outlined"
          label={rotulo}
          value={valor}
          onChangeText={texto => mudar({[campo]: texto})}
        />
      </FundoDoCampo>
      {erro?.campo === campo && (
        <SharedTextoCaptionComponent
          accessibilityLiveRegion="polite"
          cor={Colors.radicalRed}
          style={styles.erro}>
          {erro.mensagem}
        </SharedTextoCaptionComponent>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  erro: {marginTop: 4},
});
