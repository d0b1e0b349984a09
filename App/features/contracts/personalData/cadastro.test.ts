/*
 * Checks the rules of the personal data form without rendering: how a received record becomes form
 * values, how these become the record to send, and which message stops a send. The cases change
 * either the received record or the typed values of one complete student, because the same blank
 * can count differently depending on which side it comes from.
 */
import type {DadosCadastrais} from '@/api/main/lyceum/cadastroTypes';
import {camposPedidos, type Formulario, montarCadastro, mudarExpedicao, prepararCadastro} from './cadastro';
import {conferirCadastro} from './obrigatorios';

const escola = {tpEscola: 'Escola pública', cdUf: 'PR', nm_escola: 'Vila Drovena', cd_pais: '90'};
/**
 * `satisfies` checks the fields against the type but keeps the narrower types of the values. The
 * issue date has a time and the names are in mixed case on purpose, since both are changed before
 * sending.
 */
const completo = {
  cpf: '52998224725',
  rg_num: '12345678X',
  rg_emissor: 'SSP',
  rg_dtexp: '2015-06-10T00:00:00.000Z',
  est_civil: 'Solteiro',
  cor_raca: 'Parda',
  sexo: 'F',
  nome_pai: 'José Dias',
  nome_mae: 'Ana Dias',
  paisNascimento: '90',
  ufNascimento: 'PR',
  cidadeNascimento: '4115200',
  pais: '90',
  uf: 'PR',
  municipio: '4115200',
  endereco: 'Rua A',
  end_num: '1',
  bairro: 'Centro',
  cep: '87013000',
  e_mail: 'ana@example.com',
  mailbox: null,
  lastUpdateMailbox: null,
  ddd_fone: '44',
  fone: '32211234',
  ensinoMedio: 'Sim',
  anoEnsinoMedio: '2016',
  tipoCurso: 'N',
  sms: true,
  escola,
  polo: 7,
} satisfies DadosCadastrais;

/**
 * Goes the whole way from received to sent: prepare the form, lay the typed changes over it, build
 * the record. `recebido` is needed again at the end, for what the form doesn't hold.
 */
const salvar = (recebido: DadosCadastrais, mudancas: Partial<Formulario> = {}) =>
  montarCadastro({...prepararCadastro(recebido), ...mudancas}, recebido);

// `desconhecido` stands for any field that the form doesn't know; it must come back untouched, or
// saving would lose it.
it('sends every field that was received, with what the server wants to have added', () => {
  const recebido = {...completo, desconhecido: {a: 1}, end_compl: null};
  // The detour through JSON compares what a request body would carry, without keys that are
  // undefined.
  expect(JSON.parse(JSON.stringify(salvar(recebido)))).toEqual({
    ...recebido,
    nome_pai: 'JOSÉ DIAS',
    nome_mae: 'ANA DIAS',
    rg_dtexp: '2015-06-10',
    cidade: '4115200',
    tipoFomacaoEnsinoMedio: 'Escola pública',
    sms: 'S',
    tipoNecessidade: 'Nenhuma',
    curso_ant: null,
  });
});

// The columns are the changes to the received record, the typed changes, and the part of the sent
// record that matters. An issue date that was cleared or can't be read goes back as received, so
// no date gets lost. The previous course, in contrast, is emptied once `tipoCurso` says there is
// none.
it.each<[string, DadosCadastrais, Partial<Formulario>, object]>([
  ['a postcode typed through its mask', {}, {cep: '87.013-001'}, {cep: '87013001'}],
  ['no postcode', {cep: null}, {}, {cep: null}],
  ['an RG number typed through its mask', {}, {rg_num: '123456789-0'}, {rg_num: '1234567890'}],
  ['a typed issue date', {}, mudarExpedicao('01/02/2020'), {rg_dtexp: '2020-02-01'}],
  ['an issue date that was cleared', {}, mudarExpedicao(''), {rg_dtexp: '2015-06-10'}],
  ['an issue date that nobody can read', {rg_dtexp: 'em 2015'}, {}, {rg_dtexp: 'em 2015'}],
  ['no issue date', {rg_dtexp: null}, {}, {rg_dtexp: null}],
  ['a course before this one', {tipoCurso: 'Sim', curso_ant: 'Letras'}, {}, {curso_ant: 'Letras'}],
  ['no course any more', {tipoCurso: 'N', curso_ant: 'Letras'}, {}, {curso_ant: null}],
  ['no answer on SMS', {sms: null}, {}, {sms: null}],
  ['no school', {escola: null}, {}, {escola: {cdUf: ''}}],
  ['another type of school', {}, {'escola.tpEscola': 'EJA'}, {escola: {...escola, tpEscola: 'EJA'}}],
  ['a school to tell anew', {campo_para_atualizar: 'escola'}, {}, {escola: {cdUf: ''}}],
  [
    'fields to fill in again that the form does not have',
    {campo_para_atualizar: 'polo, escola.nm_escola, cpf, mailbox'},
    {},
    {polo: 7, escola, cpf: '52998224725', mailbox: null},
  ],
  [
    'an answer asked for that does not go with the others',
    {campo_para_atualizar: 'serieEnsinoMedio', serieEnsinoMedio: 'Cursando o 1º ano do ensino médio'},
    {},
    {serieEnsinoMedio: 'Cursando o 1º ano do ensino médio'},
  ],
])('sends %s', (_caso, recebido, mudancas, esperado) => {
  // `toMatchObject` compares only the fields named in the case; the others may hold anything.
  expect(salvar({...completo, ...recebido}, mudancas)).toMatchObject(esperado);
});

/**
 * These are the titles of the messages and have to match the checked code letter by letter.
 */
const FALTA = 'Os campos marcados com asterisco (*) são obrigatórios';
const EMAIL = 'E-mail inválido encontrado. Verifique os campos de e-mail.';
const DATA = 'Data inválida encontrada. Verifique a data de expedição do RG.';

// The columns are the changes to the received record, the typed changes, whether the form is
// filled in for the contract, and the expected title, undefined if nothing is wrong. The contract
// asks for more: a postcode, a type of school and one whole phone number, where a mobile will do.
// The country 90 sent as a number must still count as Brazil, so that its city is required.
it.each<[string, DadosCadastrais, Partial<Formulario>, boolean, string | undefined]>([
  ['a complete record', {}, {}, false, undefined],
  ['a complete record for the contract', {}, {}, true, undefined],
  ['no issuing body', {rg_emissor: 'ATUALIZAR'}, {}, false, FALTA],
  ['no postcode', {cep: null}, {}, false, undefined],
  ['no postcode for the contract', {cep: null}, {}, true, FALTA],
  ['no type of school for the contract', {escola: null}, {}, true, FALTA],
  ['an area code alone for the contract', {fone: ''}, {}, true, FALTA],
  ['a mobile alone for the contract', {fone: ''}, {ddd_fone_celular: '44', celular: '99'}, true, undefined],
  ['no year of the high school', {}, {anoEnsinoMedio: ''}, false, FALTA],
  ['no year of a high school that goes on', {}, {ensinoMedio: 'Não', anoEnsinoMedio: ''}, false, undefined],
  ['a field to fill in again', {campo_para_atualizar: ' end_compl '}, {}, false, FALTA],
  ['one that was filled in', {campo_para_atualizar: 'end_compl'}, {end_compl: '2'}, false, undefined],
  ['one that nobody can fill in here', {campo_para_atualizar: 'dt_nasc,cpf'}, {}, false, undefined],
  ['one that goes with another answer', {campo_para_atualizar: 'curso_ant'}, {}, false, undefined],
  ['another state without its city', {}, {uf: 'SP', municipio: ''}, false, FALTA],
  ['a city that was emptied', {}, {municipio: ''}, false, FALTA],
  ['a city that was never known', {municipio: null}, {}, false, undefined],
  ['another country without a state', {}, {pais: '10', uf: '', municipio: ''}, false, undefined],
  ['a country sent as a number', {pais: 90 as never}, {uf: 'SP', municipio: ''}, false, FALTA],
  ['a wrong e-mail', {}, {e_mail: 'ana@'}, false, EMAIL],
  ['a wrong academic e-mail', {mailbox: 'ana'}, {}, false, EMAIL],
  [
    'one that can no longer be changed',
    {mailbox: 'ana', lastUpdateMailbox: '2025-01-01'},
    {},
    false,
    undefined,
  ],
  ['a day that no month has', {}, mudarExpedicao('31/02/2020'), false, DATA],
])('checks %s', (_caso, mais, mudancas, flContrato, titulo) => {
  const recebido = {...completo, ...mais};
  const inicial = prepararCadastro(recebido);
  // `inicial` are the values before any typing. They let the check tell a city that was emptied,
  // which is an error, from one that was never known, which is accepted.
  const exigencias = {inicial, pedidos: camposPedidos(recebido), flContrato};
  // The result is undefined if all is well, otherwise a message whose first element is the title.
  expect(conferirCadastro({...inicial, ...mudancas}, exigencias)?.[0]).toBe(titulo);
});
