import {useRef} from 'react';

import type {Cobranca} from '../../../api/main/lyceum/financeiroTypes';
import {useLoad} from '../../../core/hooks/useLoad';
import {announceSave, useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {lookTwice} from '../../../core/http/lookTwice';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {mesmaCobranca} from './cobranca';

/** What the student has to pay and what he has paid, read afresh under each new `key`. */
export function useListasDeCobrancas(key: number) {
  const {getCobrancasEmAberto, getExtratos} = useFinanceiroService();
  // The statements wait for the open charges, never these for a statement that doesn't come.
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
  // A charge has been made or paid, perhaps in the bank's app.
  useReloadAfterSave(abertas);
  useReloadAfterSave(extratos);

  /** After a page on which the charge may have been paid, and which tells nothing. */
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
