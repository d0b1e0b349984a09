import {useRef} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {atMost} from '@/core/basics/atMost';
import {dataOf} from '@/core/http/dataOf';
import {lookTwice} from '@/core/http/lookTwice';
import {isSameId} from '@/core/texts/isSameId';
import {isAcordo, mesmaCobranca} from '../../charges/cobranca';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import type {TituloDoCartao} from '../checkout/sessao';

/** In milliseconds. Afterwards the outcome counts as unknown. */
const BUSCA_MAXIMA = 15_000;

// An agreement may go by its second number, `marelva`, which for other charges may equal another slip number.
const isEste =
  (titulo: TituloDoCartao) =>
  ({boleto, marelva}: Cobranca): boolean =>
    isSameId(boleto, titulo.boleto) || (isAcordo(titulo) && isSameId(marelva, titulo.boleto));

export function useBuscaDoPagamento() {
  const {getCobrancasEmAberto, getExtratos} = useFinanceiroService();
  const emAberto = useRef<Promise<Cobranca | undefined>>(undefined);

  const procurar = async (titulo: TituloDoCartao) => {
    const extratos = await getExtratos();
    const pagas = dataOf(extratos) ?? [];
    if (pagas.some(isEste(titulo))) return true;
    const antes = await emAberto.current;
    return pagas.some(outra => antes && mesmaCobranca(outra, antes)) || (extratos.ok ? false : undefined);
  };

  return {
    /** Call this before every payment: the list of payments may show an agreement under another number. */
    lembrar: (titulo: TituloDoCartao) => {
      const acharAberta = async () => dataOf(await getCobrancasEmAberto())?.find(isEste(titulo));
      emAberto.current = isAcordo(titulo) ? atMost(BUSCA_MAXIMA, lookTwice(acharAberta)) : undefined;
    },
    /** Gives undefined if the list of payments can't be read. */
    isPago: (titulo: TituloDoCartao): Promise<boolean | undefined> =>
      atMost(
        BUSCA_MAXIMA,
        lookTwice(() => procurar(titulo)),
      ),
  };
}
