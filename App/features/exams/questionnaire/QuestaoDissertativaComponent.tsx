/*
 * Shows the written answer to a question, as an editable text area or, once the question is
 * closed, as fixed text. The text lives in `useTextoDigitado`, which receives the props and
 * returns the current value with its setter, and the button sends that value.
 */
import {StyleSheet, View} from 'react-native';

import {removeCaracteresASCII} from '@/core/texts/emoji';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomTextAreaInput} from '@/shared/fields/CustomTextAreaInput';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {Borders} from '@/theme/Borders';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';
import type {RespostaProps} from './Alteracao';
import {TextoGuardado} from './TextoGuardado';
import {TituloResposta} from './TituloResposta';
import {useTextoDigitado} from './useTextoDigitado';

/**
 * A fixed height for the input, but only a minimum for the box with a closed answer, which grows
 * with longer text.
 */
const ALTURA = moderateScale(300);
const EXPIRADA =
  'Não há resposta para esta questão. Você não poderá respondê-la, pois a questão está expirada.';

export function QuestaoDissertativaComponent(props: RespostaProps) {
  // `disabled` can be true without `flEncerrada`. The input then stays in place but locked, and
  // isn't swapped for fixed text or the expiry notice.
  const {disabled, flEncerrada, flEnviando, onResponder} = props;
  const {colors} = useTemaService();
  // Typed text goes through `removeCaracteresASCII` before it reaches `digitar`, so the filtered
  // text is what is displayed and sent. A text that the hook starts with isn't filtered here.
  const [texto, digitar] = useTextoDigitado(props);
  return (
    <>
      {flEncerrada && !texto ? (
        <SemConteudoComponent texto={EXPIRADA} />
      ) : (
        <>
          <TituloResposta>SUA RESPOSTA</TituloResposta>
          {flEncerrada ? (
            <View style={[Borders.border, styles.guardada]}>
              <TextoGuardado>{texto}</TextoGuardado>
            </View>
          ) : (
            <CustomTextAreaInput
              mode="outlined"
              multiline
              height={ALTURA}
              accessibilityLabel="Sua resposta"
              placeholder="Deixe sua resposta aqui"
              value={texto}
              onChangeText={digitado => digitar(removeCaracteresASCII(digitado))}
              disabled={disabled}
              style={disabled && {backgroundColor: colors.surfaceDisabled}}
              editable={!disabled && !flEnviando}
            />
          )}
        </>
      )}
      <SharedButtonComponent
        buttonColor={Colors.cello}
        textColor={Colors.white}
        disabled={disabled || !texto}
        loading={flEnviando}
        onPress={() => onResponder({resposta: texto})}>
        Responder
      </SharedButtonComponent>
    </>
  );
}

const styles = StyleSheet.create({guardada: {minHeight: ALTURA, borderRadius: 3, paddingHorizontal: 14}});
