/*
 * Shows a message's logo, title and text above one or two buttons. Both buttons go through
 * `answer`, which first closes the message, unless the message forbids that, and then runs the
 * button's own action.
 */
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Images} from '@/theme/Images';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SharedTextoH5Component} from '../texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import type {MensagemModal} from './useSharedMensagemModalProvider';

interface Props {
  mensagem: MensagemModal;
  /** Replaces the whole message, not only the given fields. */
  setMensagem: (mensagem: MensagemModal) => void;
}

export function SharedMensagemModalComponent({mensagem, setMensagem}: Props) {
  // A ref, because a second press can come before the next render. It isn't set back, so an
  // answered instance ignores presses until it is mounted anew.
  const isAnswered = useRef(false);

  // Closes the message before the button's action runs, because that may show the next message.
  const answer = (action?: () => void) => () => {
    if (isAnswered.current) return;
    // A message that stays open isn't marked as answered, so each further press runs its action
    // again.
    if (!mensagem.flIgnorarFecharAutomaticamente) {
      isAnswered.current = true;
      setMensagem({flExibir: false});
    }
    // The action was taken from the message at rendering, so it is still there although the record
    // has just been replaced. Without one, the button only closes.
    action?.();
  };

  return (
    <>
      <ScrollView style={styles.text} contentContainerStyle={styles.center}>
        <Images.logo_simples style={styles.logo} />
        <SharedTextoH5Component role="heading" textAlign="center">
          {mensagem.dsTitulo?.toLocaleUpperCase('pt-BR')}
        </SharedTextoH5Component>
        <SharedTextoSpanComponent textAlign="center" style={styles.message}>
          {mensagem.dsMensagem}
        </SharedTextoSpanComponent>
      </ScrollView>
      <View style={styles.buttons}>
        <SharedButtonComponent onPress={answer(mensagem.onPress)}>
          {mensagem.dsBotaoPrimario ?? 'OK'}
        </SharedButtonComponent>
        {mensagem.flExibirBotaoSecundario && (
          <SharedButtonComponent onPress={answer(mensagem.onBotaoSecundarioPress)}>
            {mensagem.dsBotaoSecundario ?? 'Cancelar'}
          </SharedButtonComponent>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  text: {flexGrow: 0, flexShrink: 1},
  center: {alignItems: 'center', paddingBottom: 50},
  logo: {marginBottom: 10},
  message: {marginTop: 20},
  buttons: {padding: 20, gap: 10},
});
