import {eventosDaTela} from '../../../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('FinanceiroPagamentoCartaoLogState');
const tipoConteudo = 'FINANCEIRO';

/** Usage events of a card payment, from the attempt to the outcome. */
export const financeiroPagamentoCartaoLog = {
  useAcessoTela,
  tentandoPagar: (conteudo: string) =>
    void registrar('CLICOU', {tipoConteudo, itemTela: 'PAGAMENTO', conteudo}),
  retornoFinanceiro: (conteudo: string) =>
    void registrar('ENTROU NO DETALHE', {tipoConteudo, itemTela: 'RETORNO PAGAMENTO', conteudo}),
};
