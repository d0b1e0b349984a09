import {useRef} from 'react';

import type {Cobranca} from '../../../../api/main/lyceum/financeiroTypes';
import {atMost} from '../../../../core/hooks/atMost';
import {dataOf} from '../../../../core/http/dataOf';
import {lookTwice} from '../../../../core/http/lookTwice';
import {mesmoCodigo} from '../../../../core/texts/mesmoCodigo';
import {isAcordo, mesmaCobranca} from '../../charges/cobranca';
import {useFinanceiroService} from '../../public/useFinanceiroService';
import type {TituloDoCartao} from '../checkout/sessao';

/** Nobody waits longer for a list to tell how a payment has ended. */
const BUSCA_MAXIMA = 15_000;

// The contract system counts by itself: one of its numbers may be the slip of a charge that is no agreement.
const isEste =
  (titulo: TituloDoCartao) =>
  ({boleto, marelva}: Cobranca): boolean =>
    mesmoCodigo(boleto, titulo.boleto) || (isAcordo(titulo) && mesmoCodigo(marelva, titulo.boleto));

/** Looks among the student's payments for one of a title whose end nobody has told. */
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
     * Before the payment: an agreement's card may know its title only by the number of the contract system, which the
     * open charges have and the payments may not.
     */
    lembrar: (titulo: TituloDoCartao) => {
      const acharAberta = async () => dataOf(await getCobrancasEmAberto())?.find(isEste(titulo));
      emAberto.current = isAcordo(titulo) ? atMost(BUSCA_MAXIMA, lookTwice(acharAberta)) : undefined;
    },
    /** Nothing where the payments can't be read. */
    isPago: (titulo: TituloDoCartao): Promise<boolean | undefined> =>
      atMost(
        BUSCA_MAXIMA,
        lookTwice(() => procurar(titulo)),
      ),
  };
}
