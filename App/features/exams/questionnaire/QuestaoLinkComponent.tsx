/*
 * Shows the answer area for a question that is answered with a link, inside a captioned box.
 * Editing goes through `useTextoDigitado`, and the button sends the link in the same `resposta`
 * field that a written answer uses.
 */
import {StyleSheet, TextInput} from 'react-native';

import {Fonts} from '@/theme/Fonts';
import {useTemaService} from '@/theme/useTemaService';
import type {RespostaProps} from './Alteracao';
import {BotaoResponder} from './BotaoResponder';
import {CampoResposta} from './CampoResposta';
import {TextoGuardado} from './TextoGuardado';
import {TituloResposta} from './TituloResposta';
import {useTextoDigitado} from './useTextoDigitado';

export function QuestaoLinkComponent(props: RespostaProps) {
  const {disabled, flEncerrada, flEnviando, onResponder} = props;
  const {colors} = useTemaService();
  // A closed question with a link shows it as fixed text. Without one, the input remains, locked
  // and faded, with its placeholder.
  const [link, digitar] = useTextoDigitado(props);
  // Automatic capitals and corrections are off because they would alter the link while it is
  // typed.
  return (
    <>
      <TituloResposta>SUA RESPOSTA</TituloResposta>
      <CampoResposta rotulo="Link">
        {flEncerrada && link ? (
          <TextoGuardado>{link}</TextoGuardado>
        ) : (
          <TextInput
            accessibilityLabel="Link"
            placeholder="Link da resolução da atividade"
            placeholderTextColor={colors.caption}
            autoCapitalize="none"
            autoCorrect={false}
            value={link}
            onChangeText={digitar}
            editable={!disabled && !flEnviando}
            style={[styles.campo, {color: colors.onSurface}, disabled && styles.fechado]}
          />
        )}
      </CampoResposta>
      {!disabled && (
        <BotaoResponder
          disabled={!link}
          flEnviando={flEnviando}
          onPress={() => onResponder({resposta: link})}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  campo: {minHeight: 48, ...Fonts.style.normal},
  fechado: {opacity: 0.4},
});
