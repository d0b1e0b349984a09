import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Divider} from 'react-native-paper';

import {dateUtil} from '@/core/dates/dateUtil';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import type {PagamentoSimulado} from './sums/parcelamento';

interface Props {
  colunas: [string, string, string];
  pagamentos: PagamentoSimulado[];
  /** Whether payments of R$ 0,00 are shown as well. */
  flComZerados?: boolean;
}

/** The payments with which a student pays off a debt, and their due dates. */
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

/**
 * The width of a table cell at normal text size, which is enough for a date. If large text makes a row too wide,
 * whole cells move to the next line instead of breaking in the middle.
 */
const LARGURA_DA_CELULA = 80;

function Linha({celulas, flCabecalho = false}: {celulas: string[]; flCabecalho?: boolean}) {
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
