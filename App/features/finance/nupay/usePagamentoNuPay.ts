import {useOperation} from '../../../core/hooks/operations';

/**
 * One payment of this student at a time; a second one resolves with nothing at once. It outlives the sheets: whoever
 * closes and opens them again can't pay a second time while the first payment is on its way.
 */
export const usePagamentoNuPay = (student: string) => useOperation(`pagamento NuPay ${student}`);
