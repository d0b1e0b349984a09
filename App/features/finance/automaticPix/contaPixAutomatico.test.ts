/*
 * Checks the plain functions behind the automatic Pix form, without rendering anything. The
 * account tests vary one sample, `portugues`, by laying a few changed fields over it, while the
 * document and error tests use plain inputs.
 */
import type {CofrePixAutomatico} from '@/api/kestraboni/financeiroTypes';
import {
  type Campos,
  camposIniciais,
  isDocumentoInvalido,
  isGravada,
  paraAtualizar,
  textoDosErros,
} from './contaPixAutomatico';

/**
 * It has no status, so isGravada doesn't take it for rejected. Having both id and ispb, it counts
 * as registered.
 */
const portugues: CofrePixAutomatico = {
  id: 31,
  banco: 'Banco Ipê',
  id_banco: 77,
  agencia: '0123',
  conta: '456',
  cobranca: ['Mensalidade', 'serviço'],
  ispb: '1',
  cpf: '9',
  nome: 'Ana',
};

// toMatchObject compares just the fields that a row names. The first row also shows 'serviço'
// becoming the code 'S'.
test.each<[string, Partial<CofrePixAutomatico>, object]>([
  ['Portuguese names', {}, {agency: '0123', charge: ['M', 'S'], bank: {id: 77, ispbParticipant: '1'}}],
  [
    'English names, which count first',
    {agency: '9', bank: 5, name: 'Outro', charge: ['R'], ispbParticipant: '2'},
    {agency: '9', charge: ['R'], bank: {id: 5, name: 'Outro', ispbParticipant: '2'}},
  ],
  ['empty English names', {agency: '', bank: null}, {agency: '0123', bank: {id: 77}}],
  ['no kinds of title', {cobranca: undefined}, {charge: undefined}],
])('an account with %s opens for a change', (_, cofre, esperado) =>
  expect(paraAtualizar({...portugues, ...cofre})).toMatchObject({id: 31, document: '9', ...esperado}),
);

test('a registered account keeps its holder, any other gets the student; banks are told apart by kind too', () => {
  const aluno = {cpf: '1', nomeAluno: 'Bia'};
  const conta = paraAtualizar(portugues);
  // The list holds the number 77, just as the account does, so the bank is found.
  expect(camposIniciais(conta, aluno, [{id: 77}])).toMatchObject({
    document: '9',
    name: 'Ana',
    bank: {id: 77},
  });
  // Without ispb the account isn't registered and the student replaces its holder. The string '77'
  // doesn't match the number 77, which leaves the bank empty.
  expect(camposIniciais({...conta, ispb: null}, aluno, [{id: '77'}])).toMatchObject({
    document: '1',
    name: 'Bia',
    bank: undefined,
  });
});

// The columns are the changes to the requested account, the id to look for and the expected
// answer. With an id, the bank isn't compared, so 31 matches even with no bank.
test.each<[string, Partial<Campos>, number | undefined, boolean]>([
  ['a new one', {}, undefined, true],
  ['one at another branch', {agency: '9'}, undefined, false],
  ['one for other charges', {charge: ['M']}, undefined, false],
  ['a changed one', {bank: undefined}, 31, true],
  ['another changed one', {}, 32, false],
])('the account is %s', (_, campos, id, esperado) => {
  // The bank id as a string and the charges in another order must not prevent a match.
  const pedida: Campos = {bank: {id: '77'}, agency: '0123', account: '456', charge: ['S', 'M'], ...campos};
  expect(isGravada(portugues, pedida, id)).toBe(esperado);
});

// Ten characters pass unchecked; longer ones must have the right check digits.
test.each([
  ['', false],
  ['1112223334', false],
  ['529.982.247-25', false],
  ['529.982.247-26', true],
  ['11.222.333/0001-81', false],
  ['11.222.333/0001-82', true],
])('the holder "%s": invalid %s', (documento, invalido) =>
  expect(isDocumentoInvalido(documento)).toBe(invalido),
);

test.each([
  [{data: {errors: ['A', 'B']}, problem: 'CLIENT_ERROR'}, 'A;,B;'],
  [{data: {errors: []}, problem: 'CLIENT_ERROR'}, 'CLIENT_ERROR'],
  [{problem: 'NETWORK_ERROR'}, 'NETWORK_ERROR'],
])('a refusal with %j reads "%s"', (answer, texto) => expect(textoDosErros(answer)).toBe(texto));
