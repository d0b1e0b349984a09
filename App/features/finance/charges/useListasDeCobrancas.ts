import {useRef} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {announceSave, useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {lookTwice} from '@/core/http/lookTwice';
import {useFinanceiroService} from '../public/useFinanceiroService';
import {mesmaCobranca} from './cobranca';

export function useListasDeCobrancas(key: number) {
  const {getCobrancasEmAberto, getExtratos} = useFinanceiroService();
  // The payments are requested only once the open charges have arrived, so that they don't delay those.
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
  useReloadAfterSave(abertas);
  useReloadAfterSave(extratos);

  /** For a closed payment page that reports no outcome. `esquecer` deletes the phone's note of a payment. */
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
