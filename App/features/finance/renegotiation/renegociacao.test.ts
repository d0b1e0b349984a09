/*
 * Checks the path from the debt data to the option list, the proposal, the instalment simulation
 * and the charge that belongs to an answer. Most cases share one set of data, in which action 8 is
 * the one that counts, and replace single top-level fields of it. The single values among its
 * entries, 1000 and 99, must have no effect on the results.
 */
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {centavos} from '../sums/centavos';
import {cobrancaDaProposta} from './cobrancaDoAcordo';
import {definirItensDaListagem} from './opcoes';
import {escolhaDaOpcao, montarProposta} from './proposta';
import {abrirSimulacao, isEntradaValida, mudarEntrada, refazerSimulacao} from './simulacao';
import {totalDasParcelas} from './tab/valorDaParcela';

/**
 * The instalment amount stays 1000 unless given, so the cash amount is what tells the ways to pay
 * apart.
 */
const valores = (tipo_pagamento: string, vl_pagar_vista: number | string, vl_pagar_parcelado = 1000) => ({
  tipo_pagamento,
  vl_pagar_vista,
  vl_pagar_parcelado,
  vl_desconto_porcentagem: 10,
});

/** Of the actions marked for the app, the last one counts. */
const dados: DadosRenegociacao = {
  acoes: [
    {id: 7, has_aparece_norvel: true},
    {id: 8, nome: 'Mensalidades', tipo: 2, has_perdao_divida: false, has_aparece_norvel: true},
    {id: 9, has_aparece_norvel: false},
  ],
  contemplacoes: {
    8: {
      2: {
        vl_pagar_vista: 1000 as never,
        B: valores('B', 900),
        C: valores('C', 502.74),
        D: valores('D', '100.10'),
        N: valores('N', 999.99),
        P: valores('P', 1000),
      },
    },
  },
  configuracoes: {
    8: {
      2: {
        qt_parcela: 99 as never,
        B: {
          pc_desconto_a_vista: 5,
          qt_parcela: 12,
          vl_parcela_min: 100,
          pc_parcela_entrada: 10,
          qt_dias_vencimento: 3,
        },
        C: {pc_desconto_a_vista: 10, qt_parcela: 6},
        D: {pc_desconto_a_vista: '5'},
        N: {pc_desconto_a_vista: 7.5},
      },
    },
  },
  aluno: {email: 'quirino@aluno.example'},
};

/**
 * The second argument replaces whole top-level fields and doesn't merge into them.
 */
const lista = (permitidas?: Parameters<typeof definirItensDaListagem>[1], mais?: DadosRenegociacao) =>
  definirItensDaListagem({...dados, ...mais}, permitidas);

// PIX has no conditions and keeps 1000. NuPay takes 7.5% off 999.99, which gives 924.99075 and so
// 92499 centavos. The debit card's '100.10' is text and ends at 95.095, which rounds up to 9510.
// The 10 in each row but the last is the offer's own percentage, not the one used for the amount.
test('each way to pay has its amount, its discount and its instalments', () => {
  expect(
    lista({flNuPay: true, flDoisCartoes: true}).map(({titulo, valorNegociado, descontoPercent, parcelas}) => [
      titulo,
      centavos(valorNegociado),
      descontoPercent,
      parcelas,
    ]),
  ).toEqual([
    ['PIX', 100000, 10, 'À vista'],
    ['NuPay', 92499, 10, 'À vista'],
    ['Boleto à vista', 85500, 10, ''],
    ['Cartão de débito', 9510, 10, ''],
    ['Cartão de crédito', 45247, 10, 'em até 6x'],
    ['2 Cartões de crédito', 45247, 10, 'em até 6x'],
    ['Boleto parcelado', 100000, 0, 'em até 12x'],
  ]);
});

// Index 7 is NuPay and index 3 the two cards; both need a permission that isn't given here. The
// second case puts the conditions directly under the action, without the level for the kind of
// offer.
test.each<[string, number[]]>([
  ['neither NuPay nor two cards', lista().map(({index}) => index)],
  ['conditions without a kind', lista({}, {configuracoes: {8: {C: {}}}}).map(({index}) => index)],
])('with %s the other ways stay', (_, indices) => expect(indices).toEqual([1, 6, 4, 2, 5]));

// The first case stops at the waiting agreement, and the second and fourth find no action. In the
// third the amount counts as 0, so the PIX option is filtered out at the end.
test.each<[string, DadosRenegociacao]>([
  ['an agreement that awaits payment', {atendimento_boleto_a_pagar: {has: true}}],
  ['no action for the app', {acoes: [{id: 8, has_aparece_norvel: false}]}],
  ['a missing amount', {contemplacoes: {8: {2: {P: {tipo_pagamento: 'P'}}}}}],
  ['odd lists', {acoes: [null as never], contemplacoes: null}],
])('%s leaves nothing to choose', (_, mais) => expect(lista({}, mais)).toEqual([]));

test('a proposal has all its fields in their order', () => {
  const proposta = montarProposta(dados, {
    forma: 'BOLETO_PARCELADO',
    entrada: 150,
    parcelas: 3,
    enviarEmail: true,
  });
  // Comparing the JSON text also checks the order of the fields, which toEqual would ignore.
  expect(JSON.stringify(proposta)).toBe(
    JSON.stringify({
      atendimento: '1',
      acao_inadimplentes: {
        id: 8,
        nome: 'Mensalidades',
        tipo: 2,
        has_perdao_divida: false,
        has_aparece_norvel: true,
      },
      observacao: '',
      retorno_data: null,
      retorno_periodo: null,
      pc_desconto_a_vista: 5,
      vl_entrada: 150,
      vl_entrada2: null,
      qt_parcela: 3,
      enviar_email: true,
      email_copia: '',
      email_destino: 'quirino@aluno.example',
      forma_pagamento: 1,
      tipo_pagamento: 'B',
      tipo_atendimento: 1,
      opcao_boleto: 1,
      acao_inadimplentes_motivos_id: '',
    }),
  );
  // Empty data holds no action, so there is no proposal.
  expect(montarProposta({}, {forma: 'PIX', entrada: 1, parcelas: 1, enviarEmail: false})).toBeUndefined();
});

// The columns are the way to pay, its letter, its code, the discount, the amount and the number of
// instalments. Only the credit card takes its number from the conditions; the others are paid at
// once.
test.each([
  ['PIX', 'P', 9, 0, 1000, 1],
  ['NUPAY', 'N', 8, 7.5, 924.99075, 1],
  ['BOLETO_A_VISTA', 'BA', 0, 5, 855, 1],
  ['CARTAO_DEBITO', 'D', 6, 5, 95.095, 1],
  ['CARTAO_CREDITO', 'C', 7, 10, 452.466, 6],
] as const)(
  '%s is proposed with its amount as it is, not rounded',
  (forma, letra, codigo, pc, valor, parcelas) => {
    // Two cards aren't permitted here, so the letter 'C' can only find the row for one card.
    const opcao = lista({flNuPay: true}).find(uma => uma.letra === letra)!;
    const proposta = montarProposta(
      {...dados, aluno: null},
      {forma, enviarEmail: false, ...escolhaDaOpcao(opcao)},
    );
    // Eight decimal places tell 95.095 from a rounded 95.10. Without student data the e-mail field
    // falls back to 'r'.
    expect(proposta).toMatchObject({
      forma_pagamento: codigo,
      tipo_pagamento: letra,
      pc_desconto_a_vista: pc,
      vl_entrada: expect.closeTo(valor, 8),
      qt_parcela: parcelas,
      email_destino: 'r',
    });
  },
);

test('a slip in instalments begins with the least entry; each other entry has its own instalments', () => {
  const simulacao = abrirSimulacao(dados)!;
  // The total is 100000 centavos. 10% of it is the least entry, and the total less one minimum
  // instalment of 10000 is the greatest.
  expect(simulacao).toMatchObject({entrada: 10000, entradaMinima: 10000, entradaMaxima: 90000});
  // The entry leaves 90000, which makes nine instalments of at least 10000, although the
  // conditions would allow twelve.
  expect(simulacao.opcoesParcelas).toHaveLength(9);
  expect(simulacao.opcoesParcelas.at(-1)).toEqual({value: 9, label: '9x R$\u00a0100,00'});

  // An entry of 95000 leaves 5000, less than one minimum instalment. The entry is kept as typed
  // but isn't valid, and the nine instalments chosen before are cleared.
  const acima = mudarEntrada({...simulacao, parcelas: 9}, 95000, dados);
  expect([isEntradaValida(simulacao), isEntradaValida(acima), acima.parcelas]).toEqual([
    true,
    false,
    undefined,
  ]);
  expect(acima.opcoesParcelas).toEqual([{value: 0, label: 'Parcelamento não permitido.'}]);
});

test('half of the debt has been paid meanwhile: the entry stays, and the instalments where they still may', () => {
  // Works on the serialized text, so it halves the instalment amount in every offer and leaves the
  // shared data untouched.
  const metade: DadosRenegociacao = JSON.parse(
    JSON.stringify(dados).replaceAll('"vl_pagar_parcelado":1000', '"vl_pagar_parcelado":500'),
  );
  const simulacao = mudarEntrada(abrirSimulacao(dados)!, 20000, dados);
  // The new total of 50000 less the entry of 20000 leaves 30000, enough for three instalments of
  // 10000. A choice of 3 therefore survives and a choice of 4 is dropped.
  const refeitas = [3, 4].map(parcelas => refazerSimulacao({...simulacao, parcelas}, metade)!);
  expect(refeitas.map(({total, entrada, parcelas}) => [total, entrada, parcelas])).toEqual([
    [50000, 20000, 3],
    [50000, 20000, undefined],
  ]);
  expect(refeitas[0].opcoesParcelas.at(-1)).toEqual({value: 3, label: '3x R$\u00a0100,00'});
});

const abertas = [
  {boleto: 1, id: 11, marelva: 101, tipoCobranca: 3},
  {boleto: 2, id: 12, marelva: 102, tipoCobranca: 3},
  {boleto: 3, id: 13, marelva: 103, tipoCobranca: 3},
];
// The slip's id wins over marelva, so the first answer means charge 3 and not 2. The second has no
// slip and is found by marelva, although one side is text and the other a number. The third has no
// number at all and must not match the added charge, which has none either.
test.each([
  [{boleto: [{id: '13'}], marelva: 102}, 3],
  [{boleto: [], marelva: '102'}, 2],
  [{boleto: null}, undefined],
])('the answer %j means charge %p', (resposta, boleto) =>
  expect(cobrancaDaProposta([{boleto: 9, tipoCobranca: 1}, ...abertas], resposta)?.boleto).toBe(boleto),
);

// A 0 or null is passed over: the first row counts 500, the second 400.10 and the empty one
// nothing, together 90010 centavos.
test('the debt counts each instalment by the first amount that is filled in', () => {
  expect(
    totalDasParcelas([
      {valorComDescontoAntecipado: 0, valor: 500, vl_total: 900},
      {valor: null, vl_total: '400.10' as never},
      {},
    ]),
  ).toBe(90010);
});
