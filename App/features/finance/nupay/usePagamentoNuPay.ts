import {useSyncExternalStore} from 'react';

import {criarOcupacao} from '../../../core/hooks/criarOcupacao';

// Outlives the sheets: a student who closes and opens them again can't pay a second time while the first payment is on
// its way.
const pagamentos = criarOcupacao();

/** One payment of this student at a time; a second one resolves with nothing at once. */
export function usePagamentoNuPay(student: string) {
  return {
    flPagando: useSyncExternalStore(pagamentos.ouvir, () => pagamentos.isOcupado(student)),
    umPorVez: <T>(pagar: () => Promise<T>) => pagamentos.durante(student, pagar),
  };
}
