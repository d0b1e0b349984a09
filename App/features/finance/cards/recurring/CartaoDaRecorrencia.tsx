/*
 * Draws one recurring card as a row of a list, with its masked number, brand, holder and the kinds
 * of charges it pays. The texts come from the data that `dadosDoCartao` takes out of the card,
 * while the border colour is worked out from the card itself.
 */
import {StyleSheet} from 'react-native';

import type {CartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {corDoStatus} from '../../automaticPix/contaPixAutomatico';
import {dadosDoCartao, textoDosTipos} from './cartaoRecorrente';

interface Props {
  cartao: CartaoRecorrente;
  onPress: () => void;
}

export function CartaoDaRecorrencia({cartao, onPress}: Props) {
  // Missing parts leave their place empty: the digits 1234 without a brand give '**** **** ****
  // 1234 ()'.
  const dados = dadosDoCartao(cartao);
  return (
    <SharedContainerListagemComponent borderColor={corDoStatus(cartao)} onPress={onPress}>
      <SharedTextoSpanComponent style={styles.negrito}>
        {`**** **** **** ${dados.last_four_digits ?? ''} (${dados.brand ?? ''}) `}
      </SharedTextoSpanComponent>
      <SharedTextoCaptionComponent>{dados.cardholder_name}</SharedTextoCaptionComponent>
      <SharedSeparatorComponent />
      <SharedTextoCaptionComponent style={styles.negrito}>Tipos de título:</SharedTextoCaptionComponent>
      <SharedTextoCaptionComponent>{textoDosTipos(dados)}</SharedTextoCaptionComponent>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({negrito: {fontWeight: 'bold'}});
