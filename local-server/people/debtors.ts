/*
 * Describes people who owe money, up to one who owes nothing. `devendo` makes the charges from a
 * list of amounts, and `negociavel` makes the renegotiation offer for their total; `person` wraps
 * both into an account. The two are not linked, so the total given to `negociavel` has to be kept
 * equal to the sum of the amounts given to `devendo`.
 */
import type {DadosRenegociacao} from '../../App/api/ead/acordoOnlineTypes.ts';
import type {Cobranca} from '../../App/api/main/lyceum/financeiroTypes.ts';
import {cobranca} from '../main/finance/charges.ts';
import type {Aluno, Pessoa} from '../pessoa.ts';

const person = (
  tipo: string,
  nome: string,
  cpf: string,
  cdUsuario: string,
  dados: Record<string, unknown>,
): Pessoa => ({
  tipo,
  exemplo: true,
  nome,
  cpf,
  senha: 'norvel123',
  nascimento: '1996-07-21',
  email: `${nome.split(' ')[0].toLowerCase()}.${cdUsuario.slice(0, 6)}@aluno.drovenalia.example`,
  contas: [{cdUsuario, perfil: 'aluno', cursos: [{cdCurso: 'EGRAD_HIST', nmCurso: 'História'}], dados}],
});

/**
 * Ties the action to its entries in `contemplacoes` and `configuracoes`, which use this id as
 * their key.
 */
const ACAO = 31;
const acao = {id: ACAO, nome: 'Negociação de mensalidades', tipo: 1, has_perdao_divida: false};

const condicoes = {
  vl_parcela_min: 150,
  pc_parcela_entrada: 10,
  pc_desconto_a_vista: 15,
  qt_parcela: 10,
  qt_dias_vencimento: 3,
};

/**
 * Offers two actions, of which only `ACAO` has amounts and conditions; action 30 has neither and
 * is marked as not appearing. `configuracao` changes the general conditions but not those under
 * the letters, which come from `umaVez`.
 */
const negociavel = (total: number, configuracao: Partial<typeof condicoes> = {}): DadosRenegociacao => {
  const valores = {vl_pagar_vista: total, vl_pagar_parcelado: total, vl_desconto: 0};
  // Repeats one record under each payment letter, adding the letter as `tipo_pagamento`.
  const porLetra = (registro: object) =>
    Object.fromEntries(['P', 'N', 'C', 'D', 'B'].map(letra => [letra, {tipo_pagamento: letra, ...registro}]));
  // The conditions under the letters differ from the general ones on purpose of value: a discount
  // of 10 instead of 15 and a minimum of 100 instead of 150.
  const umaVez = {...condicoes, pc_desconto_a_vista: 10, vl_parcela_min: 100};
  return {
    acoes: [
      {...acao, id: 30, has_aparece_norvel: false},
      {...acao, has_aparece_norvel: true},
    ],
    contemplacoes: {[ACAO]: {2: {...valores, ...porLetra({...valores, vl_desconto_porcentagem: 10})}}},
    configuracoes: {[ACAO]: {2: {...condicoes, ...configuracao, ...porLetra(umaVez)}}},
  };
};

/**
 * Agreement charges come first, numbered from 8101, then the debts from 8001, then one ordinary
 * charge, 8201. The debts' third argument is always negative and rises by 30: for `[500, 500]` it
 * is 30 * (0 - 2) = -60, then -30, so the oldest comes first.
 */
const devendo =
  (valores: number[], ...mais: Partial<Cobranca>[]) =>
  ({world}: Aluno): Cobranca[] => [
    ...mais.map((acordo, indice) => cobranca(world.now(), 8101 + indice, 4, {tipoCobranca: 3, ...acordo})),
    ...valores.map((valor, indice) =>
      cobranca(world.now(), 8001 + indice, 30 * (indice - valores.length), {valor, totalEncargos: 10}),
    ),
    cobranca(world.now(), 8201, 12),
  ];

/**
 * The totals are sums of the debts: 500 + 500 = 1000, and three times 389.9 is 1169.7. The
 * agreement's `boletos: [8101]` names the number `devendo` gives to its first extra charge.
 * `exemplo: undefined` after the spread cancels the `true` that `person` sets. The debt of 120 is
 * below the general minimum instalment of 150.
 */
export default [
  person('Devedor, acordo online', 'OTÁVIO PRADO SIMÕES', '74431148507', '713456-2', {
    cobrancas: devendo([500, 500]),
    renegociacao: negociavel(1000),
  }),
  person('Devedora com acordo a pagar', 'PRISCILA ROCHA TELES', '45623371922', '723456-6', {
    cobrancas: devendo([389.9], {id: 6101, marelva: 906101, valor: 180, tipoPagamento: 0}),
    renegociacao: negociavel(389.9),
    acordos: [{id: 5501, boletos: [8101]}],
  }),
  person('Devedor, aba Negociação', 'QUIRINO BASTOS LEITE', '19660750730', '733456-0', {
    // The charge of an older agreement, which the app mustn't mistake for that of the next one.
    cobrancas: devendo([389.9, 389.9, 389.9], {id: 6201, marelva: 906201, valor: 210, tipoPagamento: 9}),
    renegociacao: negociavel(1169.7),
    servicosDaConta: {FLAG_NOVA_RENEGOCIACAO: true},
  }),
  {
    ...person('Devedora sem ação de cobrança', 'RENATA VIDAL PAIVA', '42959382110', '743456-3', {
      cobrancas: devendo([389.9]),
    }),
    exemplo: undefined,
  },
  {
    ...person('Devedor de menos que uma parcela', 'SAMUEL TORRES QUEIROZ', '64081272409', '753456-7', {
      cobrancas: devendo([120]),
      renegociacao: negociavel(120),
    }),
    exemplo: undefined,
  },
  {
    ...person('Sem dívidas', 'TATIANA MELLO FARIAS', '80207259976', '763456-0', {cobrancas: []}),
    exemplo: undefined,
  },
] satisfies Pessoa[];
