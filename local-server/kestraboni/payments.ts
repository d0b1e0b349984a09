/*
 * Plays the sister institution's payment back end for billets, Pix and NuPay. A NuPay payment
 * passes through several requests: one asks for authorization, the payment is accepted only while
 * that account's status is "authorized", and the app then asks for the payment's status by its
 * code. Charges are settled through `pagar` only in that last step, when the status reaches
 * "paid".
 */
import type {PagamentoNuPay as PedidoNuPay} from '../../App/api/kestraboni/financeiroTypes.ts';
import {answer, type Answers} from '../call.ts';
import {pdf} from '../documents.ts';
import {cobrancaAberta, pagar} from '../main/finance/charges.ts';
import {codigoPix, linhaDigitavel} from '../paymentCodes.ts';
import {sharedState, state} from '../state.ts';

/** "" before the first request, then "requested_authorization", "authorized", "access_denied" or "error". */
export const autorizacaoNuPay = state<string>('autorizacaoNuPay', () => '');

interface PagamentoNuPay {
  code: string;
  student: string;
  titles: string[];
  /** In reais. */
  total: number;
  /** One for each request of the app. The last one is repeated. */
  statuses: string[];
}

/**
 * Shared by all accounts, because the status request carries only a `code`. The entry itself
 * therefore remembers whose charges must be settled.
 */
export const pagamentosNuPay = sharedState<PagamentoNuPay[]>('pagamentosNuPay', () => []);

interface DoAluno {
  student: string;
}

export default {
  getLinhaDigitavel: ({of, params}) => {
    const aberta = cobrancaAberta({of}, params.boleto);
    return aberta
      ? {line: linhaDigitavel(params.boleto, aberta.valor ?? 0)}
      : {Mensagem: 'Boleto não registrado'};
  },
  'GET /financeiro/api/rest/billing/billet/norvel/{cdUsuario}/{boleto}': ({params}) =>
    answer(200, pdf(`Boleto ${params.boleto}`), {'Content-Type': 'application/pdf'}),
  getDadosPix: ({of, params}) => {
    const aberta = cobrancaAberta({of}, params.boleto);
    if (!aberta) return answer(404, {message: 'Cobrança não encontrada'});
    // With `||`, a discounted value of 0 counts as "no discount" too: a charge of 500 with 0 here
    // is paid as "500.00".
    const valuePaid = aberta.valorComDescontoAntecipado || (aberta.valor ?? 0);
    // A text, though other amounts are numbers.
    return {qrCode: codigoPix(valuePaid, params.boleto), valuePaid: valuePaid.toFixed(2)};
  },

  postVerificarAcessoValidoPagamentoLormi: () => ({status: 'valid'}),
  postVerificarStatusAutorizacaoNuPay: ({of, body}) => {
    // The student comes from the body, so the status is read for that account by name.
    const status = of(autorizacaoNuPay, body<DoAluno>().student);
    // A denial looks like a request that still waits if one reads only `status`. The caller has to
    // look at `message.code` to tell them apart.
    return status === 'access_denied'
      ? {
          status: 'requested_authorization',
          message: {code: status, message: 'Você não autorizou o NuPay no app do banco.'},
        }
      : {status};
  },
  postSolicitarAutorizacaoNupayKestraboni: ({set, body, origin}) => {
    const {student} = body<DoAluno>();
    set(autorizacaoNuPay, 'requested_authorization', student);
    return {requested_authorization: true, success: true, redirect_uri: `${origin}/site/banco/${student}`};
  },
  postPaymentConditions: ({body}) => {
    const {amount} = body<{amount: number}>();
    // Up to three instalments cost no interest; from the fourth on, the whole amount is multiplied
    // by `juros`. For 1000 at 1.08, three instalments are 333.33 each and four are 1080 / 4 = 270.
    // Each one is rounded to cents, so their sum can differ slightly from the total.
    const plans = (juros: number, upTo: number) =>
      Array.from({length: upTo}, (_, index) => {
        const quantity = index + 1;
        const total = quantity > 3 ? amount * juros : amount;
        return {quantity, amount: Math.round((total / quantity) * 100) / 100};
      });
    return {
      conditions: [
        {type: 'debit', amount, installmentPlans: [{quantity: 1, amount}]},
        {type: 'credit', amount, installmentPlans: plans(1.08, 12)},
        {type: 'credit_with_additional_limit', amount, installmentPlans: plans(1.15, 6)},
      ],
    };
  },
  postRealizarPagamentoNuPay: ({world, shared, of, body}) => {
    const {student, titles, installments, amount} = body<PedidoNuPay>();
    if (of(autorizacaoNuPay, student) !== 'authorized') return answer(400, {message: 'NuPay não autorizado'});
    if (!cobrancaAberta({of}, titles[0], student)) return answer(400, {message: 'Cobrança não encontrada'});
    const code = `NU${world.nextId()}`;
    // `amount` is the value of one instalment here, so 4 instalments of 270 are stored as a total
    // of 1080.
    shared(pagamentosNuPay).push({
      code,
      student,
      titles,
      total: installments * amount,
      statuses: ['pending', 'paid'],
    });
    return {code, message: 'Pagamento solicitado'};
  },
  postVerificarStatusAutorizacaoDoPagamentoNuPay: ({world, shared, of, body}) => {
    const {code} = body<{code: string}>();
    const pagamento = shared(pagamentosNuPay).find(one => one.code === code);
    if (!pagamento) return answer(404, {message: 'Pagamento não encontrado'});
    const {statuses, student, titles} = pagamento;
    // The first request takes "pending" off the list. The second finds only "paid" left and keeps
    // returning it, so `pagar` runs again for each title on every later request.
    const status = statuses.length > 1 ? statuses.shift() : statuses[0];
    if (status === 'paid') titles.forEach(title => pagar({of, world}, title, student));
    return {status};
  },
  // Takes the account back to where it was before its first request, so the next payment needs a
  // new authorization.
  postExcluirNuPay: ({set, body}) => set(autorizacaoNuPay, '', body<DoAluno>().student),
} satisfies Answers<'KestraboniFinanceiroApi'>;
