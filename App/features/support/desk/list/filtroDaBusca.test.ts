/*
 * Pins down how the search form becomes a request and when a typed day counts as valid or as
 * wrong.
 */
import {type CamposDaBusca, isDiaRecusado, isDiaValido, montarFiltro} from './filtroDaBusca';

/**
 * Fields left blank must reach the server as null, so each case lists just what differs from this.
 */
const VAZIO = {cdSolicitacao: null, idStatus: null, dataInicial: null, dataFinal: null, assunto: null};

// The ids of 0 guard against a truthiness check that would drop them, and a single day must span
// from its first to its last second.
test.each<[string, CamposDaBusca, object]>([
  ['nothing', {}, {}],
  ['fields that were emptied again', {idSolicitacao: '', de: '', ate: ''}, {}],
  ['a protocol with its zeros', {idSolicitacao: '0000123'}, {cdSolicitacao: '0000123'}],
  [
    'a status and a subject, the first of their kind',
    {status: {idStatus: 0, descricao: 'Aberto'}, assunto: {idAssunto: 0, descricao: 'Boleto'}},
    {idStatus: 0, assunto: 0},
  ],
  [
    'a single day',
    {de: '01/03/2023', ate: '01/03/2023'},
    {dataInicial: '2023-03-01T00:00:00.000Z', dataFinal: '2023-03-01T23:59:59.000Z'},
  ],
])('a search for %s', (_, campos, esperado) =>
  expect(montarFiltro('123456-7', campos)).toEqual({cdAluno: '123456-7', ...VAZIO, ...esperado}),
);

test.each([
  [undefined, true],
  ['', true],
  ['29/02/2024', true],
  ['29/02/2023', false],
  ['31/02/2023', false],
  ['01/03/20', false],
  ['1', false],
])('the day %j can be searched for: %j', (digitado, esperado) =>
  expect(isDiaValido(digitado)).toBe(esperado),
);

// The first three rows show an unfinished day turning wrong once that exact text was searched for.
test.each([
  ['31/0', undefined, false],
  ['31/0', '31/', false],
  ['31/0', '31/0', true],
  ['31/02/2023', undefined, true],
  ['', '', false],
])('the day %j, last searched for with %j, reads as wrong: %j', (digitado, buscado, esperado) =>
  expect(isDiaRecusado(digitado, buscado)).toBe(esperado),
);
