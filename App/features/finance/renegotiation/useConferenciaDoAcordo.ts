import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useLatest} from '@/core/hooks/useLatest';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {lookTwice} from '@/core/http/lookTwice';
import {mesmaCobranca} from '../charges/cobranca';
import type {RenegociacaoService} from './createRenegociacaoService';

interface Conferencia {
  /** The agreement's charge, as soon as it has appeared among the open charges. */
  cobranca: Cobranca | undefined;
  onPago: () => void;
  /**
   * Reloads the debt data. While the charge isn't known, the check calls this function, because it can't look for the
   * charge.
   */
  reler: () => void;
}

/**
 * Finds out whether the student has paid an agreement in the bank's app, which reports nothing back. The charge
 * counts as paid when it is no longer among the open charges. The check runs whenever the student returns to the app,
 * and when the caller asks for it.
 */
export function useConferenciaDoAcordo(
  {buscarDadosCartaoPagamento}: RenegociacaoService,
  {cobranca, onPago, reler}: Conferencia,
) {
  const take = useLatest();
  // Whether the charge has a number by which it can be found in the list of open charges. Without a number,
  // `mesmaCobranca` gives false.
  const flNumerada = cobranca && mesmaCobranca(cobranca, cobranca);
  /** Gives true if the charge is paid. */
  const conferir = async (): Promise<boolean> => {
    if (!flNumerada) {
      reler();
      return false;
    }
    const isLatest = take();
    const flPago = await lookTwice(async () => {
      // If no charge is open, the server may answer successfully but without a list.
      const abertas = await buscarDadosCartaoPagamento();
      return abertas.ok && (abertas.data ?? []).every(aberta => !mesmaCobranca(aberta, cobranca));
    });
    if (!flPago || !isLatest()) return false;
    onPago();
    return true;
  };
  const aoVoltarAoApp = useWhenOnTop(() => {
    // While the charge isn't known there is nothing to do here, because the debt data reload anyway when the student
    // returns to the app.
    if (flNumerada) void conferir();
  });
  useOnReturn(aoVoltarAoApp);
  return conferir;
}
