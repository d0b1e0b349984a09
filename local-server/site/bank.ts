/*
 * Lets the student accept or refuse a NuPay request in a pretend bank. The page offers two links
 * back to its own address, and the chosen answer is stored in the state that the payments back end
 * declares.
 */
import type {Answers} from '../call.ts';
import {autorizacaoNuPay} from '../kestraboni/payments.ts';
import {html} from '../page.ts';

const RESPOSTAS: Record<string, string> = {autorizar: 'authorized', recusar: 'access_denied'};

export default {
  /** Plays the app of the student's bank. */
  'GET /banco/{student}': ({of, set, params, query}) => {
    const {student} = params;
    const resposta = RESPOSTAS[query.get('resposta') ?? ''];
    // Stored before the state is read below, so that the same request already shows the outcome
    // instead of the links.
    if (resposta) set(autorizacaoNuPay, resposta, student);
    if (of(autorizacaoNuPay, student) !== 'requested_authorization')
      return html(200, 'Banco', resposta === 'authorized' ? 'NuPay autorizado.' : 'Nenhum pedido em aberto.');
    return html(
      200,
      'Banco',
      'Drovenalia pede para receber pagamentos em 1 clique.',
      {text: 'Autorizar', href: '?resposta=autorizar'},
      {text: 'Recusar', href: '?resposta=recusar'},
    );
  },
} satisfies Answers;
