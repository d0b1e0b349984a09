import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useLatest} from '@/core/hooks/useLatest';
import {useOnReturn} from '@/core/hooks/useOnReturn';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {lookTwice} from '@/core/http/lookTwice';
import {mesmaCobranca} from '../charges/cobranca';
import type {RenegociacaoService} from './createRenegociacaoService';

interface Conferencia {
  /** Undefined until it appears among the open charges. */
  cobranca: Cobranca | undefined;
  onPago: () => void;
  /** Called while the charge isn't known, and so can't be looked for. */
  reler: () => void;
}

/** The bank's app reports nothing: the charge counts as paid when it is no longer among the open ones. */
export function useConferenciaDoAcordo(
  {buscarDadosCartaoPagamento}: RenegociacaoService,
  {cobranca, onPago, reler}: Conferencia,
) {
  const take = useLatest();
  // `mesmaCobranca` gives false for a charge without any number.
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
    // Without a number, the debt data reload anyway when the student returns to the app.
    if (flNumerada) void conferir();
  });
  useOnReturn(aoVoltarAoApp);
  return conferir;
}
