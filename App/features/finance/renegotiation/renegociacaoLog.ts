import {eventosDaTela} from '../../../core/log/eventosDaTela';
import type {FormaDePagamento} from './formasDePagamento';

const {registrar, useAcessoTela} = eventosDaTela('FinanceiroRenegociacaoScreen');
const tipoConteudo = 'NEGOCIAÇÃO';

const evento = (tipo: string, itemTela: string, conteudo?: string) =>
  void registrar(tipo, {tipoConteudo, itemTela, conteudo});

export const renegociacaoLog = {
  useAcessoTela,
  acessoTela: () => void registrar('ACESSO A TELA'),
  clicouFormaPagamento: (forma: FormaDePagamento) => evento('CLICOU', 'FORMA DE PAGAMENTO', forma),
  abriuSimulacaoParcelas: () => evento('ABRIU SIMULAÇÃO', 'BOLETO PARCELADO'),
  selecionouParcela: (quantidade: number) =>
    evento('SELECIONOU PARCELA', 'SIMULAÇÃO PARCELAS', `${quantidade}x`),
  abriuModalPagamento: (forma: FormaDePagamento) =>
    evento('ABRIU MODAL PAGAMENTO', 'MODAL PAGAMENTO', forma.startsWith('CARTAO') ? 'CARTAO' : forma),
  alternouResumoParcelas: (flAberto: boolean) =>
    evento(flAberto ? 'EXPANDIU RESUMO' : 'COLAPSOU RESUMO', 'RESUMO PARCELAS ATRASO'),
};
