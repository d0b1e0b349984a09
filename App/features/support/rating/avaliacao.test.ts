/*
 * Checks the rating's pure helpers: which code identifies the rated request, when a list proves a
 * request as rated, and how the moment of acceptance is written.
 */
import type {ServicoAndamento} from '@/api/ava/servicosTypes';
import {avaliacaoDe, isAvaliado} from './avaliacao';
import {dataDoAceite} from './dataDoAceite';

/**
 * Expected to pass through unchanged, so each case below names only the code and the system.
 */
const SEM_TEXTO = {VL_PERG_1: 4, VL_PERG_2: 5, OBSERVACAO: null};

test.each<[string, ServicoAndamento, object]>([
  [
    'a request with a code of its own',
    {solicitacao: 'SOL-1', idProtocolo: 7, sistema: 'SEC'},
    {ID_SOLICITACAO: 'SOL-1', TP_SISTEMA: 'SEC'},
  ],
  ['one with an empty code', {solicitacao: '', idProtocolo: 7}, {ID_SOLICITACAO: 7, TP_SISTEMA: null}],
  ['one with neither', {}, {ID_SOLICITACAO: null, TP_SISTEMA: null}],
])('the rating of %s', (_, servico, esperado) => {
  expect(avaliacaoDe(servico, SEM_TEXTO)).toEqual({...SEM_TEXTO, ...esperado});
});

test('a rating counts for its own request only, though many share the protocol 0', () => {
  const lista = [
    {idProtocolo: 0, solicitacao: 'A', satisfacao: {}},
    {idProtocolo: 0, solicitacao: 'B'},
  ];
  // The rating is removed from the request that is asked about, so the answer has to come from the
  // list. Both share protocol 0, hence only the codes A and B can tell them apart.
  expect(lista.map(servico => isAvaliado({...servico, satisfacao: null}, lista))).toEqual([true, false]);
});

/**
 * Formats in the time zone of the machine that runs the test, so the cases with an offset hold in
 * any zone.
 */
const noAparelho = (instante: string) =>
  new Intl.DateTimeFormat('pt-BR', {dateStyle: 'short', timeStyle: 'medium'}).format(new Date(instante));

// Texts without an offset must keep their digits, and a date alone becomes midnight.
test.each([
  ['2025-03-10T14:05:09', '10/03/2025, 14:05:09'],
  ['2025-03-10', '10/03/2025, 00:00:00'],
  ['2025-03-10T14:05:09.123-03:00', noAparelho('2025-03-10T14:05:09-03:00')],
  [Date.parse('2025-03-10T14:05:09Z'), noAparelho('2025-03-10T14:05:09Z')],
  ['ontem', ''],
  [null, ''],
])('terms accepted at %s', (dhInsert, esperado) => expect(dataDoAceite(dhInsert)).toBe(esperado));
