/*
 * Checks three steps on the way from typed text to a registration: reading a date, naming the
 * first thing that keeps the form from going out, and building the data to send. The last two
 * start from `maria`, a form that is complete for a degree course, and each case changes just what
 * it is about.
 */
import {type Cadastro, montarQualificacao, oQueFalta} from './Cadastro';
import {lerData} from './lerData';

/**
 * Noon UTC on 10 February 2026. The 9th lies before it and is accepted, while the 11th begins
 * after it and is refused.
 */
const AGORA = Date.parse('2026-02-10T12:00:00Z');

test.each([
  ['23/04/1998', '1998-04-23'],
  ['09/02/2026', '2026-02-09'],
  ['31/02/2000', undefined],
  ['11/02/2026', undefined],
  ['23/04/199', undefined],
  ['', undefined],
])('the day "%s"', (digitado, dia) => {
  expect(lerData(digitado, AGORA)).toBe(dia);
});

/**
 * `flAceiteTermos` is unset and `dtColacao` empty, which a degree course doesn't mind but a
 * post-graduate one does.
 */
const maria: Cadastro = {
  sgGenero: 'F',
  dtNascimento: '1998-04-23',
  cdCep: '87050-390',
  dsLogradouroCompleto: 'Avenida Guedner',
  dsNumero: '1610',
  dsComplemento: '',
  nmBairro: 'Jardim Aclimação',
  estado: {idEstado: 16, nmEstado: 'Paraná'},
  idCidade: 4115200,
  cupom: 'BEMVINDO10',
  dadosCupom: {cdCupom: 'BEMVINDO10'},
  flPossuiGraduacao: true,
  dtColacao: '',
};

const falta = (rotulo: string) => `Falta preencher: ${rotulo}`;
/**
 * Adds to `maria` what a post-graduate course asks for besides.
 */
const colacao = {dtColacao: '15/12/2020', flAceiteTermos: true};
/**
 * Passed beside the form, because `oQueFalta` relies on the city found in the list and not on the
 * stored `idCidade`.
 */
const cidade = {idCidade: 4115200};
/**
 * The code is still in `cupom`, so this stands for one that was typed but not applied.
 */
const porAplicar = {dadosCupom: undefined};
const CUPOM = 'Toque em “aplicar” para usar o cupom, ou apague-o.';
const graduacao = {cdTipoIngresso: 'VESTIBULAR', isPosGraduacao: false, cidade};
const segunda = {...graduacao, cdTipoIngresso: '2GRADUACAO'};
const pos = {...graduacao, isPosGraduacao: true};

// Columns are the name, the change to `maria`, the request and the expected reason, undefined when
// the form may go out. With several gaps the order of the form decides: gender is named before
// district. During an address lookup the street, state, city and district are excused, so the
// missing number is named although it comes after the street.
test.each<[string, Partial<Cadastro>, Parameters<typeof oQueFalta>[1], string | undefined]>([
  ['a degree', {}, graduacao, undefined],
  ['a house without a number', {dsNumero: ''}, graduacao, falta('Número')],
  ['the first of several', {nmBairro: '', sgGenero: undefined}, graduacao, falta('Gênero')],
  ['no birth date', {dtNascimento: undefined}, graduacao, falta('Data de Nascimento')],
  ['no city of the state shown', {nmBairro: ''}, {...graduacao, cidade: undefined}, falta('Cidade')],
  [
    'an address on its way',
    {dsLogradouroCompleto: '', estado: undefined, nmBairro: '', dsNumero: ''},
    {...graduacao, cidade: undefined, flConsultando: true},
    falta('Número'),
  ],
  ['a second degree without the first', {}, segunda, falta('Tipo da primeira graduação')],
  ['a second degree', {tipoPrimeiraGraduacao: 'TECNOLOGO'}, segunda, undefined],
  ['post-graduate', colacao, pos, undefined],
  ['not acknowledged', {dtColacao: '15/12/2020'}, pos, 'O aceite é obrigatório.'],
  ['no graduation date', {flAceiteTermos: true}, pos, falta('Data da colação')],
  ['an impossible graduation date', {...colacao, dtColacao: '31/02/2020'}, pos, falta('Data da colação')],
  ['a graduation still to come', {...colacao, dtColacao: '15/12/2099'}, pos, undefined],
  [
    'not graduated',
    {...colacao, flPossuiGraduacao: false},
    pos,
    'É necessário ter colado grau na Graduação.',
  ],
  ['a coupon not applied', porAplicar, graduacao, CUPOM],
  ['nor for a post-graduate course', {...colacao, ...porAplicar}, pos, CUPOM],
  ['one that is being checked', porAplicar, {...graduacao, flInserindoCupom: true}, undefined],
  ['one that was refused', {...porAplicar, flCupomInvalido: true}, graduacao, undefined],
  ['one that nobody could check', {...porAplicar, flCupomFalhou: true}, graduacao, undefined],
  ['one that was deleted', {...porAplicar, cupom: ''}, graduacao, undefined],
])('what keeps the form from going out: %s', (_, mudanca, pedido, motivo) => {
  expect(oQueFalta({...maria, ...mudanca}, pedido)).toBe(motivo);
});

// Optional text that is empty goes out as null, and so does the coupon code when no coupon was
// applied.
test('the registration holds what the form shows', () => {
  const agora = new Date(AGORA);
  expect(montarQualificacao(maria, 'ENEM', agora)).toEqual({
    cdTipoIngresso: 'ENEM',
    sgGenero: 'F',
    dtNascimento: '1998-04-23',
    cdCep: '87050-390',
    dsEndereco: 'Avenida Guedner',
    dsNumero: '1610',
    dsComplemento: null,
    cidade: {idCidade: 4115200},
    dsBairro: 'Jardim Aclimação',
    cdCupom: 'BEMVINDO10',
    cdHabilitacaoPrimeiraGraduacao: null,
    flPossuiGraduacao: true,
    dtColacaoGraduacao: null,
    dhAceiteTipoCertificado: '2026-02-10T12:00:00.000Z',
  });
  // The day of graduation becomes the instant it begins in São Paulo, three hours behind UTC, so
  // 15/12/2020 turns into 03:00 UTC.
  expect(
    montarQualificacao(
      {...maria, dadosCupom: undefined, tipoPrimeiraGraduacao: 'TECNOLOGO', dtColacao: '15/12/2020'},
      '2GRADUACAO',
    ),
  ).toMatchObject({
    cdCupom: null,
    cdHabilitacaoPrimeiraGraduacao: 'TECNOLOGO',
    dtColacaoGraduacao: '2020-12-15T03:00:00.000Z',
  });
});
