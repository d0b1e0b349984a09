import type {DadosCartaoRecorrente} from '../../../../api/kestraboni/financeiroTypes';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';

const {registrar, useAcessoTela} = eventosDaTela('FinanceiroCadastroCartaoRecorrenteScreen');

const doCartao = (tipoEvento: string, conteudo: string) => (codigo: DadosCartaoRecorrente['carc_sequ']) =>
  void registrar(tipoEvento, {conteudo, itemTela: String(codigo ?? '')});

/**
 * Usage events of the cards for automatic payment. They contain the card's code in the server's list, never its
 * number.
 */
export const cartaoRecorrenteLog = {
  useAcessoTela,
  abrirCheckout: () => void registrar('CLIQUE', {conteudo: 'ABRIU CHECKOUT'}),
  clicouEmEditar: doCartao('CLICOU', 'EDITAR CARTAO'),
  editouCartao: doCartao('ATUALIZOU DADOS', 'EDITOU CARTAO'),
  removeuCartao: doCartao('EXCLUIR', 'EXCLUIR CARTAO'),
};
