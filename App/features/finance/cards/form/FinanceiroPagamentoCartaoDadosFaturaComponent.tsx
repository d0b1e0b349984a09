/*
 * Shows the amounts, period and due date of the charge above the payment form. Amounts come from
 * the calculated totals, the rest from the charge itself.
 */
import {StyleSheet, View} from 'react-native';

import type {TotaisPagamento} from '@/api/lyceum/financeiroTypes';
import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

interface Props {
  /**
   * May be missing, for instance before the totals are loaded. The empty default then lets the
   * labels appear without their amounts being known.
   */
  calculoValoresTotaisPagamento?: TotaisPagamento;
  cobranca: Cobranca;
}

export function FinanceiroPagamentoCartaoDadosFaturaComponent({
  calculoValoresTotaisPagamento: totais = {},
  cobranca: {ano, mes, dataVencimento},
}: Props) {
  // Each object is one row. Its keys are both the labels and the React keys, so a label must be
  // unique within its row, and their order is the order on the screen. The rows are fixed, which
  // is why their position can serve as key. Year 2030 and month 5 give "2030/5"; a missing part
  // leaves its side of the slash empty.
  const linhas = [
    {
      'Valor fatura': formatCurrency(totais.cartaoValorOriginalDocumento),
      Encargo: formatCurrency(totais.cartaoEncargoDocumento),
      Competência: `${ano ?? ''}/${mes ?? ''}`,
      Vencimento: dataVencimento,
    },
    {
      Desconto: formatCurrency(totais.cartaoDescontoDocumento),
      'Valor total fatura': formatCurrency(totais.cartaoValorDocumento),
    },
  ];
  // `accessible` joins a label and its value, so a screen reader reads them as one item.
  return (
    <View>
      {linhas.map((linha, posicao) => (
        <View key={posicao} style={styles.linha}>
          {Object.entries(linha).map(([rotulo, valor]) => (
            <View key={rotulo} accessible>
              <SharedTextoCaptionComponent>{rotulo}</SharedTextoCaptionComponent>
              <SharedTextoSpanComponent style={styles.valor}>{valor}</SharedTextoSpanComponent>
            </View>
          ))}
        </View>
      ))}
      <SharedSeparatorComponent />
    </View>
  );
}

/**
 * Pairs that don't fit in the width wrap to a new line.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 24, rowGap: 8, paddingBottom: 12},
  valor: {fontWeight: 'bold'},
});
