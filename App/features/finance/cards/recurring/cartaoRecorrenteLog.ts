/*
 * Logs what the student does with recurring cards, with one screen name behind both the opening
 * and the click events.
 */
import type {DadosCartaoRecorrente} from '@/api/kestraboni/financeiroTypes';
import {screenEvents} from '@/core/log/screenEvents';

const {logEvent, useLogOpening} = screenEvents('FinanceiroCadastroCartaoRecorrenteScreen');

/**
 * Takes the event's type and text first and the code later; a missing code is logged as an empty
 * string.
 */
const doCartao = (tipoEvento: string, conteudo: string) => (codigo: DadosCartaoRecorrente['carc_sequ']) =>
  void logEvent(tipoEvento, {conteudo, itemTela: String(codigo ?? '')});

/** With the card's code in the server's list, never its number. */
export const cartaoRecorrenteLog = {
  useAcessoTela: useLogOpening,
  abrirCheckout: () => void logEvent('CLIQUE', {conteudo: 'ABRIU CHECKOUT'}),
  clicouEmEditar: doCartao('CLICOU', 'EDITAR CARTAO'),
  editouCartao: doCartao('ATUALIZOU DADOS', 'EDITOU CARTAO'),
  removeuCartao: doCartao('EXCLUIR', 'EXCLUIR CARTAO'),
};
