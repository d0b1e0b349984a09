import {type Cadastro, isCompleto, montarQualificacao} from './Cadastro';
import {lerData} from './lerData';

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

test.each<[string, Partial<Cadastro>, string, boolean, boolean]>([
  ['a degree', {}, 'VESTIBULAR', false, true],
  ['no birth date', {dtNascimento: undefined}, 'VESTIBULAR', false, false],
  ['no city of the state shown', {idCidade: undefined}, 'VESTIBULAR', false, false],
  ['a second degree without the first', {}, '2GRADUACAO', false, false],
  ['a second degree', {tipoPrimeiraGraduacao: 'TECNOLOGO'}, '2GRADUACAO', false, true],
  ['post-graduate', {dtColacao: '15/12/2020', flAceiteTermos: true}, 'VESTIBULAR', true, true],
  ['not acknowledged', {dtColacao: '15/12/2020'}, 'VESTIBULAR', true, false],
  ['no graduation date', {flAceiteTermos: true}, 'VESTIBULAR', true, false],
  [
    'an impossible graduation date',
    {dtColacao: '31/02/2020', flColacaoInvalida: true, flAceiteTermos: true},
    'VESTIBULAR',
    true,
    false,
  ],
  [
    'not graduated',
    {flPossuiGraduacao: false, dtColacao: '15/12/2020', flAceiteTermos: true},
    'VESTIBULAR',
    true,
    false,
  ],
])('whether the form can go out: %s', (_, mudanca, cdTipoIngresso, isPosGraduacao, completo) => {
  expect(isCompleto({...maria, ...mudanca}, {cdTipoIngresso, isPosGraduacao})).toBe(completo);
});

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
