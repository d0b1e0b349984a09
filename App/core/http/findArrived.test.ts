/*
 * Stores an uncertain submission together with the ids known before sending, then has
 * `findArrived` compare them with a list read later. `sair` must come before `achar`, since
 * nothing is found without a stored entry.
 */
import {findArrived} from './findArrived';
import {uncertainSubmissions} from './uncertainSubmissions';

const envio = {key: 'atendimento', similarRecords: (lista: number[] = []) => lista};
const sair = async (antes?: string[]) => (await uncertainSubmissions()).keep(envio.key, {antes});
/** Without `data` the list can't be read. */
const achar = (data?: number[]) =>
  findArrived(envio, async () =>
    data ? {ok: true, status: 200, problem: null, data} : {ok: false, problem: 'NETWORK_ERROR'},
  );

// Stored ids are texts and the list holds numbers: 8 is found because '8' isn't in ['7'].
test.each([
  ['the list holds a new one', ['7'], [8, 7], 8],
  ['the list holds what it held before', ['7'], [7], undefined],
  ['the list can’t be read', ['7'], undefined, undefined],
  ['nobody knows what it held before', undefined, [8, 7], undefined],
])('%s', async (_, antes, lista, chegado) => {
  await sair(antes);
  expect(await achar(lista)).toBe(chegado);
});

test('what was found is over: the same again is another one', async () => {
  await sair(['7']);
  expect(await achar([8, 7])).toBe(8);
  // The first find has removed the stored entry, so the same list gives nothing now.
  expect(await achar([8, 7])).toBeUndefined();
});
