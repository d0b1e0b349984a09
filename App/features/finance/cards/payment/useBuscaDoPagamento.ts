import {useRef} from 'react';

import type {Cobranca} from '@/api/main/lyceum/financeiroTypes';
import {atMost} from '@/core/basics/atMost';
import {dataOf} from '@/core/http/dataOf';
import {lookTwice} from '@/core/http/lookTwice';
import {isSameId} from '@/core/texts/isSameId';
import {isAcordo, mesmaCobranca} from '../../charges/cobranca';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import type {TituloDoCartao} from '../checkout/sessao';

/** The longest time in milliseconds that the app searches for a payment. After it the outcome counts as unknown. */
const BUSCA_MAXIMA = 15_000;

// Tells whether a charge from the server's lists is the one that the student is paying. The charge of an agreement
// about debts has a second number, `marelva`, and `titulo.boleto` may contain that one. For other charges `marelva`
// isn't compared, because it may equal the slip number of another charge.
const isEste =
  (titulo: TituloDoCartao) =>
  ({boleto, marelva}: Cobranca): boolean =>
    isSameId(boleto, titulo.boleto) || (isAcordo(titulo) && isSameId(marelva, titulo.boleto));

/**
 * Finds out whether a charge was paid if the payment provider hasn't reported the outcome. It looks for the charge in
 * the student's list of payments.
 */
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
    /**
     * Call this before every payment. For an agreement it remembers the open charge with all its numbers, because the
     * list of payments may show the paid charge under another number than `titulo` has.
     */
    lembrar: (titulo: TituloDoCartao) => {
      const acharAberta = async () => dataOf(await getCobrancasEmAberto())?.find(isEste(titulo));
      emAberto.current = isAcordo(titulo) ? atMost(BUSCA_MAXIMA, lookTwice(acharAberta)) : undefined;
    },
    /** Whether the charge was paid. Gives undefined if the list of payments can't be read. */
    isPago: (titulo: TituloDoCartao): Promise<boolean | undefined> =>
      atMost(
        BUSCA_MAXIMA,
        lookTwice(() => procurar(titulo)),
      ),
  };
}
