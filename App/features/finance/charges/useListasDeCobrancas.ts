import {useRef} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {lookTwice} from '@/core/http/lookTwice';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {mesmaCobranca} from './cobranca';

/** Loads the student's open charges and payments. They are loaded from scratch whenever `key` changes. */
export function useListasDeCobrancas(key: number) {
  const {getCobrancasEmAberto, getExtratos} = useFinanceiroService();
  // The request for open charges. The payments are requested only after it has ended, so that they never delay the
  // open charges.
  const chegada = useRef<Promise<unknown>>(undefined);
  const abertas = useLoad(
    () => {
      const carga = getCobrancasEmAberto();
      chegada.current = carga;
      return carga;
    },
    {key},
  );
  const extratos = useLoad(
    async () => {
      await chegada.current;
      return getExtratos();
    },
    {key},
  );
  // Reloads both lists after the student has paid or negotiated in the app, and when the student returns to the app,
  // perhaps from the bank's app.
  useReloadAfterSave(abertas);
  useReloadAfterSave(extratos);

  /**
   * Call this after the student has closed a payment page that doesn't report its outcome. If the charge is still
   * open, `esquecer` is called, which deletes the phone's note that the student may have paid. Otherwise all lists
   * reload.
   */
  const conferirPagamento = async (cobranca: Cobranca, esquecer: () => Promise<void>) => {
    let flAberta: boolean | undefined;
    await lookTwice(async () => {
      flAberta = (await abertas.fetch())?.some(uma => mesmaCobranca(uma, cobranca));
      return flAberta === false;
    });
    if (flAberta) await esquecer();
    else announceSave();
  };

  return {abertas, extratos, conferirPagamento};
}
