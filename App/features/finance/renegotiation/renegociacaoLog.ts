/*
 * Reports what the student does on the renegotiation screen as named events. Apart from the
 * screen's opening, the events go through one helper that adds the shared content type, and
 * callers don't wait for the result.
 */
import {screenEvents} from '@/core/log/screenEvents';
import type {FormaDePagamento} from './formasDePagamento';

const {logEvent, useLogOpening} = screenEvents('FinanceiroRenegociacaoScreen');
const tipoConteudo = 'NEGOCIAÇÃO';

const evento = (tipo: string, itemTela: string, conteudo?: string) =>
  void logEvent(tipo, {tipoConteudo, itemTela, conteudo});

export const renegociacaoLog = {
  useAcessoTela: useLogOpening,
  acessoTela: () => void logEvent('ACESSO A TELA'),
  clicouFormaPagamento: (forma: FormaDePagamento) => evento('CLICOU', 'FORMA DE PAGAMENTO', forma),
  abriuSimulacaoParcelas: () => evento('ABRIU SIMULAÇÃO', 'BOLETO PARCELADO'),
  selecionouParcela: (quantidade: number) =>
    evento('SELECIONOU PARCELA', 'SIMULAÇÃO PARCELAS', `${quantidade}x`),
  // Both kinds of card are reported as 'CARTAO'; the other ways keep their own name.
  abriuModalPagamento: (forma: FormaDePagamento) =>
    evento('ABRIU MODAL PAGAMENTO', 'MODAL PAGAMENTO', forma.startsWith('CARTAO') ? 'CARTAO' : forma),
  alternouResumoParcelas: (flAberto: boolean) =>
    evento(flAberto ? 'EXPANDIU RESUMO' : 'COLAPSOU RESUMO', 'RESUMO PARCELAS ATRASO'),
};
