/*
 * Tests the provider against the storage and session modules, through the hook that screens use.
 * Each test starts with a full stored session, may change the storage, and then mounts the
 * provider, which loads the stored values once. Changes to the storage must therefore come before
 * `start`. Later changes reach the context through the session's notifications or the context's
 * own operations, and the last tests check which side each of them touches.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native';

import {keyValue} from '../platform/storage/keyValue';
import {vault} from '../platform/storage/vault';
import {
  GlobalContextProvider,
  type GlobalContextValue,
  useGlobalContextService,
} from './GlobalContextProvider';
import {session} from './session';

async function start() {
  // Keeps the value of each render, because `result.current` shows only the latest one.
  const drawn: GlobalContextValue[] = [];
  const {result} = await renderHook(
    () => {
      const value = useGlobalContextService();
      drawn.push(value);
      return value;
    },
    {wrapper: GlobalContextProvider},
  );
  await waitFor(() => expect(result.current.flAppInicializado).toBe(true));
  // The first render with the mark must hold the stored values already. Looking at
  // `result.current` instead would also accept values that arrive one render later.
  return {result, firstLoaded: drawn.find(({flAppInicializado}) => flAppInicializado)!};
}

/**
 * The order matters: `cdCurso` is taken from the first course, here DIR.
 */
const cursoList = [{cdCurso: 'DIR'}, {cdCurso: 'ADM'}];
/**
 * The two session ids differ on purpose. With 7 and 5 the 7 counts as the student's, while equal
 * ids would count as an applicant's and give null.
 */
const STORED: [string, string][] = [
  ['idSessao', '7'],
  ['idSessaoVisitante', '5'],
  ['userDetail', JSON.stringify({cdUsuario: '123456-7', cursoList})],
  ['ultimoUsuario', 'Ana Souza'],
  ['controleServicos', '[{"nmServico":"PIX","flAtiva":true}]'],
];

beforeEach(async () => {
  await session.setCredentials('123456-7', 'segredo');
  await keyValue.multiSet(STORED);
});
// Some tests make the storage reject, which would otherwise spoil the setup and start of the next
// one.
afterEach(() => jest.restoreAllMocks());

test('a stored session is there with the mark that the app is initialised', async () => {
  const {firstLoaded} = await start();
  expect(firstLoaded).toMatchObject({
    username: '123456-7',
    password: 'segredo',
    idSessao: '7',
    ultimoUsuario: 'Ana Souza',
    cdUsuario: '123456-7',
    cdCurso: 'DIR',
    cursoList,
    flagsControleServico: [{nmServico: 'PIX', flAtiva: true}],
  });
});

// Each row has a name, a change to the storage and the fields expected afterwards; fields that
// aren't named are not compared. A quoted page is valid JSON for a string, so it gets past the
// parser and must be turned down for its type. The rejecting rows show that credentials and other
// values load independently: if one fails, the other still arrives.
test.each([
  [
    'after a sign-out',
    () => session.clear(),
    {idSessao: null, userDetail: null, cursoList: [], username: '123456-7'},
  ],
  ["after an applicant's look-up", () => keyValue.set('idSessaoVisitante', '7'), {idSessao: null}],
  [
    'with a page where records were stored',
    () =>
      keyValue.multiSet([
        ['userDetail', '"<html>"'],
        ['controleServicos', '"<html>"'],
      ]),
    {userDetail: null, flagsControleServico: null, cursoList: []},
  ],
  [
    'with odd lists',
    () =>
      keyValue.multiSet([
        ['userDetail', '{"cursoList":{}}'],
        ['controleServicos', '[null,{"nmServico":"PIX","flAtiva":true}]'],
      ]),
    {cdCurso: undefined, cursoList: [], flagsControleServico: [{nmServico: 'PIX', flAtiva: true}]},
  ],
  ['with an unreadable record', () => keyValue.set('userDetail', '{'), {userDetail: null, idSessao: '7'}],
  [
    'when the credentials cannot be read',
    async () => void jest.spyOn(vault, 'get').mockRejectedValue(new Error('locked')),
    {username: null, password: null, idSessao: '7'},
  ],
  [
    'when the storage cannot be read',
    async () => void jest.spyOn(keyValue, 'multiGet').mockRejectedValue(new Error('disk')),
    {username: '123456-7', idSessao: null, userDetail: null},
  ],
])('a start %s', async (_, prepare, expected) => {
  await prepare();
  expect((await start()).firstLoaded).toMatchObject(expected);
});

test("the context follows the student's tokens and credentials, and keeps them when keys are blanked", async () => {
  const {result} = await start();
  await act(async () => {
    void session.storeTokens({token: 'T1', refreshToken: 'R1'});
    void session.setPassword('nova');
  });
  const shown = {token: 'T1', refreshToken: 'R1', username: '123456-7', password: 'nova'};
  expect(result.current).toMatchObject(shown);

  // Neither emptying the storage nor the tokens stored by these two calls may change what the
  // context shows.
  await act(async () => {
    await session.clear();
    await session.storeServiceTokens({token: 'S1', refreshToken: 'SR1'});
    await session.storeRenewedTokens({token: 'S2', refreshToken: 'SR2'});
  });
  expect(result.current).toMatchObject(shown);
  // The session has moved on to the renewed pair, while the context still shows T1.
  expect(await session.tokens()).toEqual({token: 'S2', refreshToken: 'SR2'});
});

test('the operations empty one side each', async () => {
  const {result} = await start();
  await act(async () => result.current.setTipoAluno('colaborador'));
  await act(async () => result.current.limparContext());
  expect(result.current).toMatchObject({
    userDetail: null,
    cdUsuario: undefined,
    tipoAluno: null,
    cursoList: [],
  });
  // The credentials, the last user's name and the session id are not among the fields that
  // `limparContext` resets.
  expect(result.current).toMatchObject({password: 'segredo', ultimoUsuario: 'Ana Souza', idSessao: '7'});
  expect(await keyValue.get('idSessao')).toBe('7');

  await result.current.limparSessao();
  // Accepts null as well as an empty text, so the test doesn't depend on how a key is emptied.
  expect(await keyValue.get('idSessao')).toBeFalsy();
  expect(result.current.idSessao).toBe('7');
});

test('outside the provider there is no context', async () => {
  // React logs an error thrown during rendering, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await expect(renderHook(useGlobalContextService)).rejects.toThrow(
    'useGlobalContext must be used within a GlobalContextProvider',
  );
});
