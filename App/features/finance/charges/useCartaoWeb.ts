/*
 * Opens the web card payment page for one charge and ties it to the note of a payment kept on the
 * phone. `abrir` writes the note and then opens the page with the charge's data. Closing the sheet
 * hands the caller the function that came with that note, so the caller decides whether to delete
 * it.
 */
import {useRef} from 'react';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useTokenForm} from '@/shared/access/useTokenForm';
import {financeiroLog} from '../financeiroLog';
import {pagamentoNoAparelho} from '../public/pagamentoNoAparelho';
import {type CobrancaComStatus, nomeDoTipo, valorDoCartaoWeb} from './cobranca';

/** The page doesn't report a payment, so one is noted beforehand. `aoFechar` gets a function to forget it. */
export function useCartaoWeb(item: CobrancaComStatus, aoFechar: (esquecer: () => Promise<void>) => void) {
  const {cdUsuario} = useGlobalContextService();
  const {sheetRef, form, open} = useTokenForm();
  // A ref, because the function must survive renders but shows nothing on the screen. If the sheet
  // closes before `abrir` has set it, the caller gets a function that does nothing.
  const esquecer = useRef(async () => {});

  return {
    sheetRef,
    form,
    onClose: () => aoFechar(esquecer.current),
    abrir: async () => {
      esquecer.current = await (await pagamentoNoAparelho(item)).iniciar();
      financeiroLog.clicouCartao(item.boleto, 'CARTÃO DE DÉBITO');
      await open(EnvironmentConfig.centralPagamentosURL, token => ({
        parcelas: '1',
        aluno: cdUsuario,
        tipoPagamento: `Pagamento de ${nomeDoTipo(item)} Lyceum`,
        token,
        valor: valorDoCartaoWeb(item),
        vencimento: item.dataVencimento ?? '',
        numBoleto: item.boleto ?? '',
        tipoBoleto: 'Lyceum',
      }));
    },
  };
}
