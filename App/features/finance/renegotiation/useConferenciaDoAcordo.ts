import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import {useLatest} from '../../../core/hooks/useLatest';
import {useOnReturn} from '../../../core/hooks/useOnReturn';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {lookTwice} from '../../../core/http/lookTwice';
import {mesmaCobranca} from '../charges/cobranca';
import type {RenegociacaoService} from './createRenegociacaoService';

interface Conferencia {
  /** The agreement's charge, once it was seen among the open ones. */
  cobranca: Cobranca | undefined;
  onPago: () => void;
  /** In place of a look for the charge, while there is none. */
  reler: () => void;
}

/**
 * Nobody tells of a payment in the bank's app. A charge that was among the open ones and is missing from them is paid:
 * this looks each time that the student comes back to the app, and whenever the caller asks.
 */
export function useConferenciaDoAcordo(
  {buscarDadosCartaoPagamento}: RenegociacaoService,
  {cobranca, onPago, reler}: Conferencia,
) {
  const take = useLatest();
  // One without a number can't be found again.
  const flNumerada = cobranca && mesmaCobranca(cobranca, cobranca);
  /** Tells whether it is paid. */
  const conferir = async (): Promise<boolean> => {
    if (!flNumerada) {
      reler();
      return false;
    }
    const isLatest = take();
    const flPago = await lookTwice(async () => {
      // Without open charges the answer may be empty.
      const abertas = await buscarDadosCartaoPagamento();
      return abertas.ok && (abertas.data ?? []).every(aberta => !mesmaCobranca(aberta, cobranca));
    });
    if (!flPago || !isLatest()) return false;
    onPago();
    return true;
  };
  const aoVoltarAoApp = useWhenOnTop(() => {
    // The debt itself is read again then in any case.
    if (flNumerada) void conferir();
  });
  useOnReturn(aoVoltarAoApp);
  return conferir;
}
