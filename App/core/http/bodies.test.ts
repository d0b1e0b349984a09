/*
 * Feeds every body reader one successful answer per row and compares what comes out. A row holds a
 * title, the reader, the raw body and the expected result. All answers go in with status 200 and
 * no problem, so a failure can only be the reader's own doing.
 */
import {asList, asNumber, asRecord, asReply, asText, asValues, unlessRefused} from './bodies';
import type {ApiResponse} from './types';

/**
 * Expected where the reader turns the success into a failure. No row has this text as its body, so
 * the two can't be confused.
 */
const FAILED = 'failed';
const curso = {cdCurso: 'DIR'};

test.each<[string, (answer: ApiResponse) => ApiResponse, unknown, unknown]>([
  ['a record', asRecord, curso, curso],
  ['a list for a record', asRecord, [curso], FAILED],
  ['an empty list for an empty record', asRecord, [], {}],
  ['a text for a record', asRecord, 'Serviço indisponível', FAILED],
  ['nothing for a record', asRecord, undefined, undefined],
  ['a list with odd entries', asList, [curso, null, 'x', [curso]], [curso]],
  ['a record for a list', asList, {erro: true}, FAILED],
  ['a text for a list', asList, '[', FAILED],
  ['nothing for a list', asList, undefined, undefined],
  ['a list of codes with odd entries', asValues, ['1', null, 2, curso], ['1', 2]],
  ['a text', asText, 'colaborador', 'colaborador'],
  ['a text of digits', asText, 123, '123'],
  ['a record for a text', asText, curso, FAILED],
  ['a number as a text', asNumber, '17', 17],
  ['a text for a number', asNumber, 'dezessete', FAILED],
  ['a text after an accepted save', asReply, 'Salvo', undefined],
  ['a refusal', asReply, {erro: true}, {erro: true}],
  ['a refusal of a save', unlessRefused, {erro: true}, FAILED],
  ['an accepted save', unlessRefused, {erro: false}, {erro: false}],
])('%s', (_, as, data, expected) => {
  const answer = as({ok: true, status: 200, data, problem: null});
  // A failed answer still carries the raw body in `data`, so `ok` has to decide what is compared.
  expect(answer.ok ? answer.data : FAILED).toEqual(expected);
});
