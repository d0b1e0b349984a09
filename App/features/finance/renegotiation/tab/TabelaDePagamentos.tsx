/*
 * Renders the payments of a simulated agreement as a table of due date, description and amount.
 * `simularPagamentos` works them out again on each render, so the table follows the simulation
 * without any state of its own.
 */
import {StyleSheet, View} from 'react-native';

import {dateUtil} from '../../../../core/dates/dateUtil';
import {formatCurrency} from '../../../../core/texts/formatCurrency';
import {SharedTextoCaptionComponent} from '../../../../shared/texts/SharedTextoCaptionComponent';
import {useTemaService} from '../../../../theme/useTemaService';
import {simularPagamentos} from '../../sums/parcelamento';
import type {SimulacaoParcelamento} from '../simulacao';

/** When each payment of the agreement falls due; the entry alone until a number of instalments is chosen. */
export function TabelaDePagamentos({simulacao}: {simulacao: SimulacaoParcelamento}) {
  const {colors} = useTemaService();
  // An unset number of instalments counts as 0, which leaves just the down payment.
  const pagamentos = simularPagamentos(simulacao, simulacao.parcelas ?? 0, simulacao.diasAteVencer);
  // The cells must keep the order of the headings, which are put in front as row 0 and made bold
  // by that position. Column 2 is aligned right as the amount. `vl_parcela` is formatted as it
  // comes, with no conversion from centavos.
  const linhas = pagamentos.map(({dt_vencimento, referencia, vl_parcela}) => [
    dateUtil().ddmmyy(dt_vencimento),
    referencia,
    formatCurrency(vl_parcela),
  ]);
  return (
    <View>
      <SharedTextoCaptionComponent>SIMULAÇÃO DAS PARCELAS</SharedTextoCaptionComponent>
      {[['Vencimento', 'Descrição', 'Valor'], ...linhas].map((linha, posicao) => (
        <View key={posicao} style={[styles.linha, {borderColor: colors.outlineVariant}]}>
          {linha.map((texto, coluna) => (
            <SharedTextoCaptionComponent
              key={coluna}
              textAlign={coluna === 2 ? 'right' : 'left'}
              style={[styles.celula, posicao === 0 && styles.titulo]}>
              {texto}
            </SharedTextoCaptionComponent>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', gap: 8, paddingVertical: 10, borderBottomWidth: StyleSheet.hairlineWidth},
  celula: {flex: 1},
  titulo: {fontWeight: 'bold'},
});
