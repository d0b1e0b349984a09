import {open, type Answers} from '../call.ts';
import {cartaoAceito, pagamentosCartao, sessoesCartao} from '../kestraboni/cards.ts';
import {pagar} from '../main/finance/charges.ts';

interface Pedido {
  id: string;
  acao: 'abrir' | 'pagar' | 'fechar';
  valor?: number;
  numero?: string;
  titular?: string;
}

/** By the last four digits of the card. All other cards are accepted. */
const DESFECHOS: Record<string, {resultCode?: string; errorCode?: string}> = {
  '0002': {resultCode: 'Refused'},
  '0010': {resultCode: 'Received'},
  '0119': {errorCode: 'thirdPartyError'},
};

export default {
  /** In a browser the app draws the card provider's form itself, and sends its data here. */
  'POST /cartao': open(({world, shared, of, set, body}) => {
    const {id, acao, valor = 0, numero = '', titular = ''} = body<Pedido>();
    const sessao = shared(sessoesCartao).find(one => one.id === id);
    if (!sessao?.flAberta) return {errorCode: 'sessionError'};
    if (acao === 'abrir') return {};
    sessao.flAberta = false;
    if (acao === 'fechar') return {};

    const final = numero.slice(-4);
    const {resultCode = 'Authorised', errorCode} = DESFECHOS[final] ?? {};
    if (errorCode) return {errorCode};
    const {titles, student} = sessao;
    if (titles) shared(pagamentosCartao).push({titles, valor, resultCode});
    if (resultCode === 'Refused') return {resultCode};
    if (titles) titles.forEach(title => pagar({of, world}, title, student));
    else set(cartaoAceito, {final, titular}, student);
    return {resultCode};
  }),
} satisfies Answers;
