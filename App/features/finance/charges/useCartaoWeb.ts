import {useRef} from 'react';

import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {useTokenForm} from '@/shared/access/useTokenForm';
import {financeiroLog} from '../financeiroLog';
import {pagamentoNoAparelho} from '../public/pagamentoNoAparelho';
import {type CobrancaComStatus, nomeDoTipo, valorDoCartaoWeb} from './cobranca';

/**
 * Opens the university's web page for card payments in a sheet. The page doesn't report whether the student has paid,
 * so a payment is noted on the phone beforehand. When the sheet closes, `aoFechar` gets a function that removes that
 * note.
 */
export function useCartaoWeb(item: CobrancaComStatus, aoFechar: (esquecer: () => Promise<void>) => void) {
  const {cdUsuario} = useGlobalContextService();
  const {sheetRef, form, open} = useTokenForm();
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
