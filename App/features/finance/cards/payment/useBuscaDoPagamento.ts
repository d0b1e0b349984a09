import {useRef} from 'react';

import type {Cobranca} from '../../../../api/main/lyceum/financeiroTypes';
import {atMost} from '../../../../core/dates/atMost';
import {dataOf} from '../../../../core/http/dataOf';
import {lookTwice} from '../../../../core/http/lookTwice';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {isAcordo, mesmaCobranca} from '../../charges/cobranca';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import type {TituloDoCartao} from '../checkout/sessao';

/** Nobody waits longer for a list to tell how a payment has ended. */
const BUSCA_MAXIMA = 15_000;

/** Looks among the student's payments for one of this title whose end nobody has told. */
export function useBuscaDoPagamento(titulo: TituloDoCartao | undefined) {
  const {getCobrancasEmAberto, getExtratos} = useFinanceiroService();
  const emAberto = useRef<Promise<Cobranca | undefined>>(undefined);
  // The contract system counts by itself: one of its numbers may be the slip of a charge that is no agreement.
  const isEsta = ({boleto, marelva}: Cobranca) =>
    mesmoCodigo(boleto, titulo?.boleto) ||
    (titulo !== undefined && isAcordo(titulo) && mesmoCodigo(marelva, titulo.boleto));

  const procurar = async () => {
    const pagas = dataOf(await getExtratos()) ?? [];
    const paga = pagas.find(isEsta);
    const antes = paga ? undefined : await emAberto.current;
    return paga ?? pagas.find(outra => antes && mesmaCobranca(outra, antes));
  };

  return {
    /**
     * Before the payment: an agreement's card may know its title only by the number of the contract system, which the
     * open charges have and the payments may not.
     */
    lembrar: () => {
      const acharAberta = async () => dataOf(await getCobrancasEmAberto())?.find(isEsta);
      emAberto.current =
        titulo && isAcordo(titulo) ? atMost(BUSCA_MAXIMA, lookTwice(acharAberta)) : undefined;
    },
    isPago: async (): Promise<boolean> => Boolean(await atMost(BUSCA_MAXIMA, lookTwice(procurar))),
  };
}
