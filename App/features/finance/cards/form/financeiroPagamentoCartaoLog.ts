/*
 * Binds the usage events of the card payment screen to one state name and content type. Callers
 * get functions whose outcome they can't await.
 */
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('FinanceiroPagamentoCartaoLogState');
const tipoConteudo = 'FINANCEIRO';

export const financeiroPagamentoCartaoLog = {
  useAcessoTela: useLogOpening,
  tentandoPagar: (conteudo: string) =>
    void logEvent('CLICOU', {tipoConteudo, itemTela: 'PAGAMENTO', conteudo}),
  retornoFinanceiro: (conteudo: string) =>
    void logEvent('ENTROU NO DETALHE', {tipoConteudo, itemTela: 'RETORNO PAGAMENTO', conteudo}),
};
