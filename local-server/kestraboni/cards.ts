/*
 * Opens card sessions and manages the cards saved for recurring charges. A session, with or
 * without charges to pay, is recorded in the shared `sessoesCartao`. Saving a card depends on
 * `cartaoAceito`: `postSalvarCartaoRecorrente` uses up the accepted card and turns it into an
 * entry of `cartoesRecorrentes`, which the remaining handlers list, edit and delete. Amounts and
 * results of payments have their own shared list, apart from the cards.
 */
import type {
  CartaoRecorrente,
  EdicaoCartaoRecorrente,
  PedidoSessaoCartao,
} from '../../App/api/kestraboni/financeiroTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {sharedState, state} from '../state.ts';

interface SessaoCartao {
  id: string;
  student: string;
  /** The charges to pay. Without them the session only saves a card. */
  titles?: string[];
  /**
   * True from the moment the session is opened.
   */
  flAberta: boolean;
}

export const sessoesCartao = sharedState<SessaoCartao[]>('sessoesCartao', () => []);

/** `valor` is in centavos. */
export const pagamentosCartao = sharedState<{titles: string[]; valor: number; resultCode: string}[]>(
  'pagamentosCartao',
  () => [],
);

/** Accepted by the card provider, but not yet saved by the university. */
export const cartaoAceito = state<{final: string; titular: string} | null>('cartaoAceito', () => null);

/**
 * The state is sent as a word: a true `flAtivo` becomes 'Ativo', a false one 'Inativo'.
 */
const recorrencia = (ccob_tipo: string, ccob_tipo_desc: string, flAtivo: boolean) => ({
  ccob_tipo,
  ccob_tipo_desc,
  ccob_stat_desc: flAtivo ? 'Ativo' : 'Inativo',
});

export const cartoesRecorrentes = state<CartaoRecorrente[]>('cartoesRecorrentes', ({pessoa}) => [
  {
    card: {
      carc_sequ: 91,
      last_four_digits: '4242',
      brand: 'Visa',
      cardholder_name: pessoa.nome,
      auto_billing: [recorrencia('M', 'Mensalidade', true)],
    },
    status: 'aprovado',
  },
]);

/** The last digits of a card that the provider accepts but the university can't save. */
const SO_DO_PROVEDOR = '0341';

/**
 * Records the session before answering, so its id can be looked up in `sessoesCartao` afterwards.
 * `sessionData` carries the address of this server's own card page.
 */
function abrirSessao({world, shared, origin}: Call, student: string, titles?: string[]) {
  const id = `CS${world.nextId()}`;
  shared(sessoesCartao).push({id, student, titles, flAberta: true});
  return {sessionId: id, sessionData: `${origin}/site/cartao`, environment: 'test'};
}

/**
 * Compares as text, because `carc_sequ` is a number in the list while saving a card returns it as
 * a string.
 */
const doCofre = ({of}: Call, student: string, codigo: unknown) =>
  of(cartoesRecorrentes, student).find(({card}) => String(card?.carc_sequ) === String(codigo));

export default {
  getSessaoAdyen: call => {
    const {codAluno, titles} = call.body<PedidoSessaoCartao>();
    return {...abrirSessao(call, codAluno, titles), paymentMethods: {paymentMethods: []}};
  },
  postSessaoCartaoRecorrente: call => {
    const {student, headquarter} = call.body<{student: string; headquarter?: string}>();
    // Here the headquarter comes in the body; saving, listing and deleting expect it as a header.
    return headquarter ? abrirSessao(call, student) : answer(400, {message: 'Informe a sede'});
  },
  postSalvarCartaoRecorrente: ({world, of, set, body, headers}) => {
    const {student} = body<{student: string}>();
    const aceito = of(cartaoAceito, student);
    if (!headers.headquarter || !aceito) return answer(400, {error: 'Nenhum cartão aceito'});
    // Cleared before the card is judged, so a refused card is used up as well and a second attempt
    // gets the 400. A request without the header stops earlier and leaves the accepted card in
    // place.
    set(cartaoAceito, null, student);
    // The refusal is a plain object with an `error`, unlike the 400 above, so the app has to look
    // into the body to notice it.
    if (aceito.final === SO_DO_PROVEDOR) return {error: 'Cartão não permite recorrência'};
    const carc_sequ = world.nextId();
    of(cartoesRecorrentes, student).push({
      card: {
        carc_sequ,
        last_four_digits: aceito.final,
        brand: 'Mastercard',
        cardholder_name: aceito.titular,
        auto_billing: [],
      },
      status: 'PENDENTE',
    });
    // A text here, but a number in the list of cards.
    return {carc_sequ: String(carc_sequ)};
  },
  getCartoesRecorrentes: ({of, params, headers}) =>
    headers.headquarter ? of(cartoesRecorrentes, params.student) : answer(400, {message: 'Informe a sede'}),
  postEditarCartoesRecorrentes: call => {
    const {student, cardCode, paymentTypes} = call.body<EdicaoCartaoRecorrente>();
    const cartao = doCofre(call, student, cardCode)?.card;
    if (!cartao) return {updated: false};
    // Rebuilds the list from the types switched on. Those switched off disappear instead of
    // staying as 'Inativo', and types left out of the request are dropped too.
    cartao.auto_billing = paymentTypes
      .filter(({status}) => status)
      .map(({type, label}) => recorrencia(type, label, true));
    return {updated: true};
  },
  deleteCartoesRecorrentes: call => {
    const {cardCode, student} = call.params;
    const cartoes = call.of(cartoesRecorrentes, student);
    const cartao = doCofre(call, student, cardCode);
    // An unknown card and a missing header get the same answer, and nothing is removed.
    if (!cartao || !call.headers.headquarter) return {deleted: false};
    // `indexOf` looks for the same object, so `doCofre` must have found the card in this very
    // list.
    cartoes.splice(cartoes.indexOf(cartao), 1);
    return {deleted: true};
  },
} satisfies Answers<'KestraboniFinanceiroApi'>;
