/*
 * Lets a student pay future monthly charges early, with a discount that grows with their number.
 * The app asks how many are available, lists the offers for a quantity and sends back the id of
 * one, from which `gerarFinanceiroAntecipacao` works out the price again and creates a charge. The
 * number available falls only once that charge appears in `pagamentos`, not when it is created.
 */
import type {PedidoAntecipacao} from '../../App/api/kestraboni/financeiroTypes.ts';
import {answer, type Answers, type Call} from '../call.ts';
import {cobranca, cobrancas, pagamentos} from '../main/finance/charges.ts';
import {state} from '../state.ts';

export const mensalidadesFuturas = state<number>('mensalidadesFuturas', () => 5);

const antecipacoes = state<{boleto: number; quantidade: number}[]>('antecipacoes', () => []);

/**
 * Whole centavos keep the sums exact; amounts are divided by 100 just before they are sent.
 */
const MENSALIDADE_EM_CENTAVOS = 35_091;
const MINIMO = 2;

/**
 * `desconto` is a percentage for each month paid early, so it is multiplied by the quantity.
 */
const FORMAS = {
  B: {nome: 'Boleto', desconto: 1, parcelas: 1},
  C: {nome: 'Cartão de crédito', desconto: 1, parcelas: 12},
  P: {nome: 'Pix', desconto: 2, parcelas: 1},
  N: {nome: 'NuPay', desconto: 0, parcelas: 1},
  D: {nome: 'Cartão de débito', desconto: 1.5, parcelas: 1},
};
type Letra = keyof typeof FORMAS;
/**
 * The place in this list is the `order` sent with an offer: Pix gets 0 and credit card 4. A form
 * of payment missing here would get -1.
 */
const ORDEM = ['P', 'N', 'B', 'D', 'C'];

/**
 * For Pix and 3 months the total is 105,273 centavos and the discount 6%, or 6,316 after rounding.
 * That leaves 989.57 to pay under the id "P3".
 */
function preco(letra: Letra, quantidade: number) {
  const total = quantidade * MENSALIDADE_EM_CENTAVOS;
  const usedDiscountPercent = FORMAS[letra].desconto * quantidade;
  const desconto = Math.round((total * usedDiscountPercent) / 100);
  return {
    id: `${letra}${quantidade}`,
    usedDiscountPercent,
    discountAmount: desconto / 100,
    finalAmount: (total - desconto) / 100,
  };
}

/**
 * Starting from 5, a paid advance of 3 leaves 2, while an unpaid one still leaves 5.
 */
function disponiveis({of}: Call, aluno: string): number {
  const isPaga = (boleto: number) => of(pagamentos, aluno).some(paga => paga.boleto === boleto);
  return of(antecipacoes, aluno)
    .filter(({boleto}) => isPaga(boleto))
    .reduce((resto, {quantidade}) => resto - quantidade, of(mensalidadesFuturas, aluno));
}

export default {
  checarAntecipacao: call => ({
    availableToAdvanceQty: disponiveis(call, call.query.get('studentCode') ?? ''),
  }),
  listarOfertasPagamento: ({query}) => {
    const quantidade = Number(query.get('parcelsToAdvance'));
    return {
      totalAmount: (quantidade * MENSALIDADE_EM_CENTAVOS) / 100,
      minInstallmentsToAdvance: MINIMO,
      paymentOptions: (Object.keys(FORMAS) as Letra[]).map(letra => ({
        id: letra,
        order: ORDEM.indexOf(letra),
        paymentType: letra,
        paymentTypeDescription: FORMAS[letra].nome,
        maxInstallments: FORMAS[letra].parcelas,
        parcels: [preco(letra, quantidade)],
      })),
    };
  },
  gerarFinanceiroAntecipacao: call => {
    const {world, of, set, body} = call;
    const {studentCode, parcelId, installmentsToAdvance: quantidade} = body<PedidoAntecipacao>();
    const letra = String(parcelId)[0] as Letra;
    const escolhido = FORMAS[letra] && preco(letra, quantidade);
    // The id is built again from the letter and quantity, so "P3" sent with 4 months doesn't match
    // "P4" and is refused. An unknown letter leaves `escolhido` undefined and is refused too.
    if (escolhido?.id !== parcelId || quantidade < MINIMO || quantidade > disponiveis(call, studentCode))
      return answer(400, {message: 'Esta oferta não está mais disponível.'});

    // The new charge replaces earlier unpaid ones, because it is for the same months.
    const anteriores = new Set<unknown>(of(antecipacoes, studentCode).map(({boleto}) => boleto));
    const boleto = 850_000 + world.nextId();
    const nova = cobranca(world.now(), boleto, 3, {valor: escolhido.finalAmount});
    // Charges that don't come from an advance are kept. The replaced ones stay in `antecipacoes`,
    // where `disponiveis` ignores them while they are unpaid.
    const ficam = of(cobrancas, studentCode).filter(aberta => !anteriores.has(aberta.boleto));
    set(cobrancas, [...ficam, nova], studentCode);
    of(antecipacoes, studentCode).push({boleto, quantidade});
    return {paymentTitle: boleto};
  },
} satisfies Answers<'KestraboniFinanceiroApi'>;
