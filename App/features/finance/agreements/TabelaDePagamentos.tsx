/*
 * Draws payments as a table with three columns: due date, reference and amount. The headings and
 * the payments go through the same `Linha`, which knows a cell only by its position.
 */
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '../../../core/dates/dateUtil';
import {formatCurrency} from '../../../core/texts/formatCurrency';
import {SharedSeparatorComponent} from '../../../shared/texts/SharedSeparatorComponent';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import type {PagamentoSimulado} from '../sums/parcelamento';

interface Props {
  /**
   * Must follow the fixed order of the cells: due date, reference, amount. The tuple type rejects
   * a missing or extra heading.
   */
  colunas: [string, string, string];
  /**
   * `referencia` is the React key of a row, so it must differ between the payments shown.
   */
  pagamentos: PagamentoSimulado[];
}

/** The payments of an agreement with their days; those of nothing are left out. */
export const TabelaDePagamentos = ({colunas, pagamentos}: Props) => (
  <View style={styles.tabela}>
    <Linha celulas={colunas} flCabecalho />
    <SharedSeparatorComponent />
    {pagamentos
      .filter(({vl_parcela}) => vl_parcela > 0)
      .map(({dt_vencimento, referencia, vl_parcela}) => (
        <Linha
          key={referencia}
          celulas={[dateUtil().ddmmyy(dt_vencimento), referencia, formatCurrency(vl_parcela)]}
        />
      ))}
  </View>
);

/**
 * The third cell, index 2, is aligned to the right because it holds the amount. The index can
 * serve as key since the cells of a row keep their places.
 */
const Linha = ({celulas, flCabecalho = false}: {celulas: string[]; flCabecalho?: boolean}) => (
  <View style={styles.linha}>
    {celulas.map((celula, coluna) => (
      <SharedTextoCaptionComponent
        key={coluna}
        textAlign={coluna === 2 ? 'right' : 'left'}
        style={[styles.celula, flCabecalho && styles.negrito]}>
        {celula}
      </SharedTextoCaptionComponent>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tabela: {gap: 12},
  linha: {flexDirection: 'row', gap: 8},
  celula: {flex: 1},
  negrito: {fontWeight: 'bold'},
});
