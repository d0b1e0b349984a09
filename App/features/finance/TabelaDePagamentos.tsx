/*
 * Lists simulated payments in three columns under a bold header. The header and the payments go
 * through the same `Linha`, so their cells share one width rule and stay in line.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Divider} from 'react-native-paper';

import {dateUtil} from '@/core/dates/dateUtil';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import type {PagamentoSimulado} from './sums/parcelamento';

interface Props {
  /**
   * Headings in the order of the cells: due date, reference, amount.
   */
  colunas: [string, string, string];
  /**
   * `referencia` is the key of each row, so it must be unique within the list.
   */
  pagamentos: PagamentoSimulado[];
  /**
   * Without this, only amounts above zero are listed.
   */
  flComZerados?: boolean;
}

export const TabelaDePagamentos = ({colunas, pagamentos, flComZerados = false}: Props) => (
  <View style={styles.tabela}>
    <Linha celulas={colunas} flCabecalho />
    <Divider />
    {pagamentos
      .filter(({vl_parcela}) => flComZerados || vl_parcela > 0)
      .map(({dt_vencimento, referencia, vl_parcela}) => (
        <Linha
          key={referencia}
          celulas={[dateUtil().ddmmyy(dt_vencimento), referencia, formatCurrency(vl_parcela)]}
        />
      ))}
  </View>
);

/** Room for a date at the phone's normal text size. */
const LARGURA_DA_CELULA = 80;

function Linha({celulas, flCabecalho = false}: {celulas: string[]; flCabecalho?: boolean}) {
  // Grows with the phone's text size: at a font scale of 1.5 the basis is 120 instead of 80, and
  // cells that no longer fit side by side wrap.
  const flexBasis = LARGURA_DA_CELULA * useWindowDimensions().fontScale;
  return (
    <View style={styles.linha}>
      {celulas.map((celula, coluna) => (
        <SharedTextoSpanComponent
          key={coluna}
          textAlign={coluna === 2 ? 'right' : 'left'}
          style={[styles.celula, {flexBasis}, flCabecalho && styles.cabecalho]}>
          {celula}
        </SharedTextoSpanComponent>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabela: {gap: 12},
  linha: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8},
  celula: {flexGrow: 1, letterSpacing: 0},
  cabecalho: {fontWeight: 'bold', fontSize: 12},
});
