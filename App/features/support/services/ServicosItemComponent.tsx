/*
 * Draws one request as a row: its protocol, an optional rating button and its description. What to
 * show is worked out by linhaDoServico; the component merely turns that into elements and hands
 * presses back to the list through its callbacks. It keeps no state, so a finished or running
 * download reaches it as flBaixado.
 */
import {StyleSheet, View} from 'react-native';

import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {isPresencial} from '@/core/profile/currentProfile';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {linhaDoServico} from './linhaDoServico';

interface Props {
  servico: ServicoAndamento;
  /** Also true while the download is running. */
  flBaixado: boolean;
  /**
   * Can be called only from a row with a link, that is, one whose request has a protocol to
   * download.
   */
  onBaixar: () => void;
  /**
   * Reached only while the button reads "Avaliar" and flBaixado is false.
   */
  onAvaliar: () => void;
}

export function ServicosItemComponent({servico, flBaixado, onBaixar, onAvaliar}: Props) {
  // avaliacao is the button's text and its state in one: undefined removes both the button and its
  // heading, "Avaliar" gives an active button in the strong colour, and "Avaliado" a grey one that
  // can't be pressed. flBaixado blocks the link and the rating button alike. For a closed request
  // with protocol 1234, no rating and no campus profile, the row shows a link and "Avaliar".
  const {texto, flLink, avaliacao, descricao} = linhaDoServico(servico, isPresencial());
  return (
    <SharedContainerListagemComponent flContainerBorder={false} mainContainerStyle={styles.linha}>
      <View style={styles.colunas}>
        <SharedTextoCaptionComponent style={styles.rotulo}>Protocolo online</SharedTextoCaptionComponent>
        {avaliacao && (
          <SharedTextoCaptionComponent style={styles.rotulo}>Satisfação</SharedTextoCaptionComponent>
        )}
      </View>
      <View style={styles.colunas}>
        {flLink ? (
          <TouchableDebounce onPress={onBaixar} disabled={flBaixado} style={styles.pedido}>
            <SharedTextoSpanComponent cor={Colors.havelockBlue} style={styles.link}>
              {texto}
            </SharedTextoSpanComponent>
          </TouchableDebounce>
        ) : (
          <SharedTextoSpanComponent style={styles.pedido}>{texto}</SharedTextoSpanComponent>
        )}
        {avaliacao && (
          <SharedButtonComponent
            buttonColor={avaliacao === 'Avaliar' ? Colors.cello : Colors.iron}
            disabled={flBaixado || avaliacao === 'Avaliado'}
            onPress={onAvaliar}>
            {avaliacao}
          </SharedButtonComponent>
        )}
      </View>
      <SharedTextoCaptionComponent style={styles.rotulo}>Serviço</SharedTextoCaptionComponent>
      <SharedTextoSpanComponent>{descricao}</SharedTextoSpanComponent>
    </SharedContainerListagemComponent>
  );
}

/**
 * The flexible width of pedido makes a long protocol wrap in the space that the button leaves,
 * instead of pushing the button out of the row.
 */
const styles = StyleSheet.create({
  linha: {borderBottomWidth: 1, borderRadius: 0},
  colunas: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10},
  rotulo: {fontWeight: 'bold'},
  pedido: {flex: 1},
  link: {textDecorationLine: 'underline'},
});
