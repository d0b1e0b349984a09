import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {Images} from '../../theme/Images';
import {SharedButtonComponent} from '../buttons/SharedButtonComponent';
import {SharedTextoH5Component} from '../texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import type {MensagemModal} from './useSharedMensagemModalProvider';

interface SharedMensagemModalComponentProps {
  mensagem: MensagemModal;
  /** Replaces the whole record. */
  setMensagem: (mensagem: MensagemModal) => void;
}

/** A long message scrolls; its buttons stay in reach. */
export function SharedMensagemModalComponent({mensagem, setMensagem}: SharedMensagemModalComponentProps) {
  const respondida = useRef(false);

  // The record goes first, so that the action can set the next message.
  const responder = (action?: () => void) => () => {
    if (respondida.current) return;
    if (!mensagem.flIgnorarFecharAutomaticamente) {
      respondida.current = true;
      setMensagem({flExibir: false});
    }
    action?.();
  };

  return (
    <>
      <ScrollView style={styles.texto} contentContainerStyle={styles.centro}>
        <Images.logo_simples style={styles.logo} />
        <SharedTextoH5Component role="heading" textAlign="center">
          {mensagem.dsTitulo?.toLocaleUpperCase('pt-BR')}
        </SharedTextoH5Component>
        <SharedTextoSpanComponent textAlign="center" style={styles.mensagem}>
          {mensagem.dsMensagem}
        </SharedTextoSpanComponent>
      </ScrollView>
      <View style={styles.botoes}>
        <SharedButtonComponent onPress={responder(mensagem.onPress)}>
          {mensagem.dsBotaoPrimario ?? 'OK'}
        </SharedButtonComponent>
        {mensagem.flExibirBotaoSecundario && (
          <SharedButtonComponent onPress={responder(mensagem.onBotaoSecundarioPress)}>
            {mensagem.dsBotaoSecundario ?? 'Cancelar'}
          </SharedButtonComponent>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  texto: {flexGrow: 0, flexShrink: 1},
  centro: {alignItems: 'center', paddingBottom: 50},
  logo: {marginBottom: 10},
  mensagem: {marginTop: 20},
  botoes: {padding: 20, gap: 10},
});
