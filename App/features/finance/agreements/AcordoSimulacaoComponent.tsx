/*
 * Shows the simulated payments in `TabelaDePagamentos` with its own capitalised headings, keeping
 * no state and offering no action.
 */
import {View} from 'react-native';

import {Metrics} from '@/theme/Metrics';
import type {PagamentoSimulado} from '../sums/parcelamento';
import {TabelaDePagamentos} from '../TabelaDePagamentos';

export const AcordoSimulacaoComponent = ({pagamentos}: {pagamentos: PagamentoSimulado[]}) => (
  <View style={{padding: Metrics.marginMaxima}}>
    <TabelaDePagamentos colunas={['VENCIMENTO', 'REFERÊNCIA', 'VALOR (R$)']} pagamentos={pagamentos} />
  </View>
);
