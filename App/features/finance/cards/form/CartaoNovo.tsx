/*
 * Shows the fields for a new card, its holder and the e-mail. It keeps no state: each change goes
 * to `preencherCartao` as a piece with one field, or to `setEmail`, and the new text comes back
 * through `estado`. Messages for the name and the e-mail come from `erro`, while the holder's
 * document is checked here at each render.
 */
import {StyleSheet, View} from 'react-native';
import {TextInput} from 'react-native-paper';

import {mask, maskCard} from '@/core/texts/masks';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {isDocumentoInvalido} from '../../automaticPix/contaPixAutomatico';
import {CampoDoCartao} from './CampoDoCartao';
import {maskCvv} from './CartoesSalvos';
import type {EstadoDoPagamento} from './useFinanceiroPagamentoCartaoScreenState';

/**
 * Outside the component, so the field gets the same function at each render.
 */
const maskValidade = (texto: string) => mask(texto, '99/99');
/**
 * For decoration only: screen readers skip it, the Tab key doesn't stop at it and it takes no
 * touches.
 */
const icone = (nome: string) => <TextInput.Icon icon={nome} aria-hidden tabIndex={-1} pointerEvents="none" />;

/**
 * The document passes `errorMessage` instead of `erro` and `campo`. `CampoDoCartao` moves the
 * focus only for a message from `erro`, so the document can be marked invalid during typing
 * without a jump of the focus. The name and the e-mail do take it after a failed attempt.
 */
export function CartaoNovo({estado}: {estado: EstadoDoPagamento}) {
  // Without the default, the caption under the e-mail would read "undefined" when no address is
  // registered.
  const {cartao, preencherCartao, erro, emailCadastrado = ''} = estado;
  return (
    <>
      <CampoDoCartao
        label="Número do cartão"
        placeholder="Digite o número do cartão"
        autoComplete="off"
        mask={maskCard}
        right={icone('credit-card')}
        value={cartao.nroCartao}
        onChangeText={nroCartao => preencherCartao({nroCartao})}
      />
      <View style={styles.linha}>
        <View style={styles.metade}>
          <CampoDoCartao
            label="Validade"
            placeholder="DD/YY"
            autoComplete="off"
            mask={maskValidade}
            right={icone('calendar')}
            value={cartao.nrValidade}
            onChangeText={nrValidade => preencherCartao({nrValidade})}
          />
        </View>
        <View style={styles.metade}>
          <CampoDoCartao
            label="CVV"
            placeholder="CVV"
            autoComplete="off"
            mask={maskCvv}
            value={cartao.nrCvv}
            onChangeText={nrCvv => preencherCartao({nrCvv})}
          />
        </View>
      </View>
      <CampoDoCartao
        label="Nome impresso no cartão"
        placeholder="Nome"
        value={cartao.nmTitular}
        onChangeText={nmTitular => preencherCartao({nmTitular})}
        erro={erro}
        campo="name"
      />
      <CampoDoCartao
        label="CPF ou CNPJ do titular"
        placeholder="CPF ou CNPJ do titular"
        value={cartao.docPortadorCartao}
        onChangeText={docPortadorCartao => preencherCartao({docPortadorCartao})}
        errorMessage={isDocumentoInvalido(cartao.docPortadorCartao) ? 'CPF ou CNPJ inválido' : undefined}
      />
      <View>
        <CampoDoCartao
          label="E-mail"
          placeholder="E-mail"
          autoCapitalize="none"
          keyboardType="email-address"
          value={estado.email}
          onChangeText={estado.setEmail}
          erro={erro}
          campo="email"
        />
        <SharedTextoCaptionComponent>
          {`Email padrão: ${emailCadastrado}, caso não informe um email válido, este e-mail será o usado.`}
        </SharedTextoCaptionComponent>
      </View>
    </>
  );
}

/**
 * Two halves and the gap need 140 + 12 + 140 = 292 points. In a narrower row the CVV wraps below
 * the expiry date, and each then fills the row.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  metade: {flexGrow: 1, flexShrink: 1, flexBasis: 140},
});
