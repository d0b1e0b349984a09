/*
 * Checks `prepararAcordo` for the proposal it builds, the instalments it offers and the data for
 * which it offers nothing. `divida` makes the input; `corpo` and `pagamento` together make the
 * expected proposal, so each case states only the three values that vary.
 */
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {A_VISTA, PARCELADO} from './ofertaDoAcordo';
import {type Escolha, prepararAcordo} from './prepararAcordo';

const acao = {id: 31, nome: 'Mensalidades', tipo: 1, has_perdao_divida: false, has_aparece_norvel: true};
const condicoes = {
  vl_parcela_min: 150,
  pc_parcela_entrada: 10,
  pc_desconto_a_vista: 15,
  qt_parcela: 10,
  qt_dias_vencimento: 3,
};
/**
 * Action 30 isn't flagged, and 32 is flagged but has neither amounts nor conditions, so the tests
 * pass only if 31 is picked. `valor` is the amount for both forms of payment, and `mais` overrides
 * single conditions.
 */
const divida = (valor: number | string, mais: object = {}): DadosRenegociacao => ({
  acoes: [{...acao, id: 30, has_aparece_norvel: false}, acao, {...acao, id: 32}],
  contemplacoes: {31: {2: {vl_pagar_vista: valor, vl_pagar_parcelado: valor}}},
  configuracoes: {31: {2: {...condicoes, ...mais}}},
  aluno: {email: 'otavio@aluno.drovenalia.example'},
});

/**
 * The part common to the expected proposals. `toEqual` compares the whole object, so a field added
 * to the proposal has to be added here as well.
 */
const corpo = {
  atendimento: '1',
  acao_inadimplentes: acao,
  observacao: '',
  retorno_data: null,
  retorno_periodo: null,
  pc_desconto_a_vista: 0,
  enviar_email: false,
  email_copia: '',
  email_destino: 'otavio@aluno.drovenalia.example',
  tipo_atendimento: 1,
  opcao_boleto: 1,
  acao_inadimplentes_motivos_id: '',
};
const pagamento = (vl_entrada: number | string, qt_parcela: number, forma_pagamento: number) => ({
  vl_entrada,
  qt_parcela,
  forma_pagamento,
});

// The last column holds entry, number of instalments and form of payment. With 15 per cent off,
// 1200 becomes 1020 and 120 becomes 102; the latter is below the lowest instalment of 150 and so
// ends as one payment despite the tab. The lowest entry for 1000 is 10 per cent, 100.
it.each([
  ['in one payment, not rounded', divida(999.99, {pc_desconto_a_vista: 7.5}), A_VISTA, {}, [924.99075, 0, 0]],
  ['in one payment, whatever was chosen before', divida(1200), A_VISTA, {parcelas: 4}, [1020, 0, 0]],
  ['in instalments with the least entry', divida(1000), PARCELADO, {parcelas: 6}, [100, 6, 1]],
  ['with a typed entry', divida('1000.00'), PARCELADO, {entrada: '200.00', parcelas: 4}, ['200.00', 4, 1]],
  [
    'with an entry of nothing',
    divida(1000, {pc_parcela_entrada: 0}),
    PARCELADO,
    {entrada: '', parcelas: 1},
    ['0.00', 1, 1],
  ],
  ['of less than one instalment', divida(120), PARCELADO, {parcelas: 0}, [102, 0, 0]],
] as const)('a proposal %s', (_, dados, aba, escolha: Escolha, [entrada, parcelas, forma]) => {
  const acordo = prepararAcordo(dados, aba, escolha);
  expect(acordo?.proposta).toEqual({...corpo, ...pagamento(entrada, parcelas, forma)});
  expect(acordo?.flCompleto).toBe(true);
});

it('names the e-mail "r" where the student has none', () => {
  expect(prepararAcordo({...divida(1000), aluno: null}, A_VISTA)?.proposta.email_destino).toBe('r');
});

const NENHUMA = ['Parcelamento não permitido.'];

// Without a typed entry, 100 is paid first and 900 remains. Six instalments give exactly the
// lowest allowed 150; seven would fall below it, although `qt_parcela` allows ten. An entry of
// 850.00 leaves one instalment of 150, while 850.01 and 99.99 lie one centavo outside the range.
it.each([
  [{}, ['1x R$ 900,00', '2x R$ 450,00', '3x R$ 300,00', '4x R$ 225,00', '5x R$ 180,00', '6x R$ 150,00']],
  [{entrada: '850.00'}, ['1x R$ 150,00']],
  [{entrada: '850.01', parcelas: 0}, NENHUMA],
  [{entrada: '99.99', parcelas: 0}, NENHUMA],
  [{entrada: '', parcelas: 0}, NENHUMA],
])('%j: the instalments to choose from', (escolha, esperado) => {
  // Where `parcelas` is 0, it matches the option "Parcelamento não permitido.", so an option is
  // chosen and the agreement must still count as incomplete.
  const acordo = prepararAcordo(divida(1000), PARCELADO, escolha);
  expect(acordo?.opcoes.map(({label}) => label)).toEqual(esperado);
  // The student has chosen no number of instalments, or none is allowed.
  expect(acordo?.flCompleto).toBe(false);
});

// Each case spoils one thing the offer depends on, and both tabs must then give undefined.
it.each([
  ['no action that the app offers', {...divida(1000), acoes: [{...acao, has_aparece_norvel: false}]}],
  ['none of its amounts', {...divida(1000), contemplacoes: {31: {}}}],
  ['none of its conditions', {...divida(1000), configuracoes: null}],
  ['only amounts of nothing', divida(0)],
])('offers no agreement with %s', (_, dados) => {
  expect(prepararAcordo(dados, A_VISTA)).toBeUndefined();
  expect(prepararAcordo(dados, PARCELADO)).toBeUndefined();
});
