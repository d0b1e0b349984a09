/*
 * Draws one charge as a pressable card: title and amount on the first row, the date below, and a
 * footnote when late-payment charges apply. It holds no state: the parent passes in the charge,
 * the busy flag and the press handler. The status sets the border colour and decides whether the
 * date is labelled as payment or due date.
 */
import {StyleSheet, View} from 'react-native';

import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {StatusCobranca} from '../public/StatusCobranca';
import {type CobrancaComStatus, nomeDoTipo, valorDaCobranca} from './cobranca';

interface Props {
  cobranca: CobrancaComStatus;
  flOcupado: boolean;
  onPress: () => void;
}

/** The non-breaking space keeps "R$" and the amount on one line. */
const emReais = (valor: Parameters<typeof formatCurrency>[0]) => `R$\u00a0${formatCurrency(valor, false)}`;

export function CartaoCobranca({cobranca, flOcupado, onPress}: Props) {
  const {status, totalEncargos, dataVencimento, data_pgto} = cobranca;
  // The charge number stands in only when the slip number is null or undefined.
  const numero = cobranca.boleto ?? cobranca.cobranca;
  // Empty parts drop out together with their separator: slip 123 of kind 1 without a tipo_cobranca
  // reads "#123 - Mensalidade".
  const titulo = [numero && `#${numero}`, nomeDoTipo(cobranca), cobranca.tipo_cobranca].filter(Boolean);
  // One flag drives both the asterisk after the amount and the footnote it points to, so neither
  // can appear alone. A missing total counts as zero.
  const flEncargos = (totalEncargos ?? 0) > 0;
  return (
    <SharedContainerListagemComponent
      borderColor={StatusCobranca[status].color}
      flExibirIconeTouch={flOcupado}
      isFetching={flOcupado}
      childContainerStyle={styles.conteudo}
      onPress={onPress}>
      <View style={styles.linha}>
        <SharedTextoBody1Component style={styles.titulo}>{titulo.join(' - ')}</SharedTextoBody1Component>
        <SharedTextoBody1Component>
          {`${emReais(valorDaCobranca(cobranca))}${flEncargos ? '*' : ''}`}
        </SharedTextoBody1Component>
      </View>
      <SharedTextoBody1Component>
        {status === 'PAGO' ? 'Pagamento: ' : 'Vencimento: '}
        <SharedTextoBody1Component style={styles.data}>
          {[dataVencimento, data_pgto].filter(Boolean).join(' ')}
        </SharedTextoBody1Component>
      </SharedTextoBody1Component>
      {flEncargos && (
        <SharedTextoCaptionComponent>
          {`* Valor com desconto antecipado. Após o vencimento, encargos de ${emReais(totalEncargos)}`}
        </SharedTextoCaptionComponent>
      )}
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  conteudo: {gap: 4},
  linha: {flexDirection: 'row', justifyContent: 'space-between', gap: 10},
  titulo: {flexShrink: 1},
  data: {fontWeight: 'bold'},
});
