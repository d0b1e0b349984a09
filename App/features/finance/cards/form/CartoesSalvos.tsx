/*
 * Lets the student pay with a saved card. Once a card is selected, only its CVV is asked for and
 * the payment starts from here. Until then a divider with "ou" leads to the form for a new card,
 * which the screen shows below.
 */
import {StyleSheet, View} from 'react-native';

import {mask} from '@/core/texts/masks';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {CustomSelectMenu} from '@/shared/fields/CustomSelectMenu';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {CampoDoCartao} from './CampoDoCartao';
import type {EstadoDoPagamento} from './useFinanceiroPagamentoCartaoScreenState';

/**
 * `CartaoNovo` uses this mask too, so a change applies to both CVV fields.
 */
export const maskCvv = (texto: string) => mask(texto, '999');

export function CartoesSalvos({estado}: {estado: EstadoDoPagamento}) {
  // The menu's value is the whole saved card, not its final digits, so `selecionarCartao` gets the
  // object. Called without an argument it clears the selection, which brings back the form for a
  // new card. Both are disabled during sending, so the card can't change under a running payment.
  const {salvos, cartao, cartaoSelecionado, selecionarCartao, flEnviando} = estado;
  return (
    <>
      <CustomSelectMenu
        placeholder="Selecione um cartão salvo "
        data={salvos}
        value={cartaoSelecionado}
        labelExtractor={({final_cartao}) => final_cartao}
        valueExtractor={salvo => salvo}
        onChangeText={selecionarCartao}
        disabled={flEnviando}
      />
      {cartaoSelecionado ? (
        <>
          <CampoDoCartao
            label="CVV"
            placeholder="CVV"
            autoComplete="off"
            mask={maskCvv}
            value={cartao.nrCvv}
            onChangeText={nrCvv => estado.preencherCartao({nrCvv})}
          />
          <SharedButtonComponent
            disabled={!cartao.nrCvv}
            loading={flEnviando}
            onPress={estado.processarPagamento}>
            Pagar
          </SharedButtonComponent>
          <SharedButtonComponent mode="text" disabled={flEnviando} onPress={() => selecionarCartao()}>
            Novo cartão
          </SharedButtonComponent>
        </>
      ) : (
        <View style={styles.ou}>
          <View style={styles.traco} />
          <SharedTextoSpanComponent>ou</SharedTextoSpanComponent>
          <View style={styles.traco} />
        </View>
      )}
    </>
  );
}

/**
 * The two lines share the width that the word between them leaves.
 */
const styles = StyleSheet.create({
  ou: {flexDirection: 'row', alignItems: 'center', gap: 12},
  traco: {flex: 1, height: 1, backgroundColor: Colors.silverChalice2},
});
