/*
 * Exercises the store together with its slices and the request functions, against the local server
 * instead of mocked responses. The tests cover the names of actions, what the state shows at which
 * moment, requests that overtake or queue behind each other, changes of session, and who hears of
 * a failure. Most of them prepare the server's answers first, then start requests and compare both
 * the outcome and the slice. Except where a test builds its own store, they use the shared one.
 */
import type {NovaRespostaQuestao} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {
  requestArquivosDownload,
  requestComboAno,
  requestComboModulo,
  requestForumMinhasParticipacoes,
  requestGetQuestionario,
  requestListarQuestoes,
  requestPostNovaTentativa,
  requestResponderQuestao,
} from './requests';
import {arquivosCurso} from './slices/arquivos';
import {auth} from './slices/auth';
import {comboAno, comboModulo} from './slices/combos';
import {forumDiscussoes, forumMinhasParticipacoes} from './slices/forum';
import {questionario} from './slices/questionario';
import {criarStore, store} from './store';

const server = localServer();
/**
 * Answers prepared for the same target are used up in order. With `hold`, the answer stays back
 * until `server.control.release()`, which lets a test look at a request that is still running.
 */
const answers = (target: string, body: unknown, hold = false) =>
  server.control.fault(target, {status: 200, body, hold});
const bodies = async (target: string) =>
  (await server.control.received(target)).map(({body}) => JSON.parse(body));
/**
 * Waits until the server has seen a request, so that the next step can't overtake it.
 */
async function arrived(target: string) {
  while ((await server.control.received(target)).length === 0);
}

// Needed before each test, because `localServer` signs out after each one.
beforeEach(() => signIn());

test('types and creators derive from the names of the operations', () => {
  const [resolve, reject] = [jest.fn(), jest.fn()];
  expect(comboModulo.Creators.comboModuloRequest({ano: 2025}, resolve, reject)).toEqual({
    type: 'COMBO_MODULO_REQUEST',
    params: {ano: 2025},
    resolve,
    reject,
  });
  // The forum slices put `RESPONSE` before the outcome; the combo slices don't.
  expect(forumDiscussoes.Creators.forumDiscussoesResponseSuccess('page')).toEqual({
    type: 'FORUM_DISCUSSOES_RESPONSE_SUCCESS',
    data: 'page',
  });
  expect(Object.keys(questionario.Types)).toContain('GET_QTD_NOVA_TENTATIVA_REQUEST');
  expect(Object.keys(auth.Types)).toEqual(['LOGIN_REQUEST', 'LOGIN_SUCCESS', 'LOGIN_FAILURE']);
});

test('an action replaces the record of its own slice alone, and an unknown one nothing', () => {
  const own = criarStore();
  const before = own.getState();
  // One record for each slice listed in `criarStore`; adding a slice there changes this number.
  expect(Object.keys(before)).toHaveLength(12);
  own.dispatch({type: 'NOBODYS_REQUEST'});
  // `toBe` compares identity: an action that no slice knows must not even produce an equal copy.
  expect(own.getState()).toBe(before);
  own.dispatch(comboModulo.Creators.comboModuloSuccess([1]));
  expect(own.getState()).toEqual({...before, comboModulo: expect.objectContaining({listaModulo: [1]})});
  // Untouched records keep their identity, so components that read them needn't draw again.
  expect(own.getState().comboAno).toBe(before.comboAno);
});

test('the slice shows the request at once, and the result before its caller hears of it', async () => {
  await answers('listarArquivosDoCurso', [{idArquivoGeral: 1}]);
  const inSlice = () => store.stateOf(arquivosCurso);
  const files = new Promise(resolve =>
    store.dispatch({
      type: 'ARQUIVOS_CURSO_REQUEST',
      params: {cdCurso: 'C1'},
      // Reads the slice at the very moment the caller is told; reading it later wouldn't prove the
      // order.
      resolve: () => resolve(inSlice()),
    }),
  );
  // Nothing has been awaited since the dispatch, so this is the state that a screen sees in its
  // next drawing.
  expect(inSlice()).toMatchObject({fetching: true, params: {cdCurso: 'C1'}, arquivosCurso: null});
  expect(await files).toEqual({
    fetching: false,
    params: null,
    arquivosCurso: [{idArquivoGeral: 1}],
    error: null,
  });
});

test('the latest request of a type wins; other types are served beside it', async () => {
  // The first request gets the held `[1]`, the second gets `[2]` at once, so the older answer
  // arrives last.
  await answers('comboModulo', [1], true);
  await answers('comboModulo', [2]);
  await answers('comboAno', [2025]);
  const first = requestComboModulo({ano: 2024});
  // Makes sure that the first request has taken the held answer before the second one is sent.
  await arrived('comboModulo');
  const second = requestComboModulo({ano: 2025});
  const years = requestComboAno();
  expect(await second).toMatchObject({outcome: 'ok', state: {listaModulo: [2]}});
  expect(await years).toMatchObject({outcome: 'ok', state: {listaAno: [2025]}});
  // Only now does `[1]` arrive. It must neither resolve as a success nor overwrite `[2]`.
  await server.control.release();
  expect(await first).toEqual({outcome: 'superseded'});
  expect(store.stateOf(comboModulo)).toMatchObject({fetching: false, listaModulo: [2]});
});

test('an answer for an earlier session changes nothing', async () => {
  await answers('comboModulo', [1]);
  const late = requestComboModulo({ano: 2024});
  // Begins a new session while the request is still under way.
  session.raise();
  expect(await late).toEqual({outcome: 'superseded'});
  expect(store.stateOf(comboModulo)).toEqual(comboModulo.INITIAL_STATE);
});

test('a new session finds nothing of the one before, also in the slices that screens have added', async () => {
  const own = criarStore();
  // Borrows the initial state of `comboAno`, but needs its own key and types so as not to collide
  // with it.
  const extra = {...comboAno, key: 'extra', Types: {EXTRA: 'EXTRA'}};
  own.addSlice(extra);
  const drawn = jest.fn();
  own.subscribe(drawn);
  // Taken after `addSlice`, so the comparison below covers the added slice too.
  const fresh = own.getState();
  own.dispatch(comboAno.Creators.comboAnoSuccess([2024]));
  own.dispatch(comboModulo.Creators.comboModuloRequest({ano: 2024}));
  // Discards the calls caused by the two dispatches; the count below is then that of the reset
  // alone, which must notify once and not once per slice.
  drawn.mockClear();
  session.raise();
  expect(own.getState()).toEqual(fresh);
  expect(drawn).toHaveBeenCalledTimes(1);
});

// Each row holds a description, the request, its input and the expected text. The rows stand for
// the `failureFor` values 'slice', 'caller' and 'both'. The cast is needed because the request
// functions take different inputs.
test.each([
  [
    'keeps the text for the slice',
    requestComboAno,
    [],
    'Não foi possível carregar a listagem de anos disponíveis',
  ],
  [
    'tells the caller alone',
    requestForumMinhasParticipacoes,
    [{idTopico: 1}],
    'Não foi possível buscar o fórum',
  ],
  [
    'tells both',
    requestPostNovaTentativa,
    [{idQuestionario: 1}],
    'Não foi possível iniciar uma nvoa tentativa',
  ],
] as [string, (...input: never[]) => Promise<unknown>, never[], string][])(
  'a failed request %s; a screen gets it in each case',
  async (_, request, input, error) => {
    await server.control.fault('/api/', {status: 500});
    // The outcome carries the text in all three cases, so a screen needn't know where the slice
    // leaves it.
    expect(await request(...input)).toEqual({
      outcome: 'failed',
      error,
      answer: expect.objectContaining({status: 500}),
    });
  },
);

test('who hears of a failure first, slice or caller, and who of a thrown error, is up to the slice', async () => {
  // Dispatches the bare action and records what `reject` is given, together with the slice's
  // `fetching` at that instant.
  const refusal = (slice: typeof comboAno | typeof forumMinhasParticipacoes, type: string) =>
    new Promise(end =>
      store.dispatch({
        type,
        data: {idTopico: 1},
        reject: (reason: unknown) => end([reason, store.stateOf<{fetching: boolean}>(slice).fetching]),
      }),
    );
  // The last entry reads the forum slice again after its caller has been told, to show whether the
  // flag has dropped since.
  const refusals = async () => [
    await refusal(comboAno, 'COMBO_ANO_REQUEST'),
    await refusal(forumMinhasParticipacoes, 'FORUM_MINHAS_PARTICIPACOES_REQUEST'),
    store.stateOf(forumMinhasParticipacoes).fetching,
  ];

  await server.control.fault('comboAno', {status: 500});
  await server.control.fault('getForumMinhasParticipacoes', {status: 500});
  // `comboAno` updates its slice first and gives the caller no reason. The forum slice tells the
  // caller the text while still fetching, and settles afterwards.
  expect(await refusals()).toEqual([[undefined, false], ['Não foi possível buscar o fórum', true], false]);

  const thrown = new Error('broken');
  // Spying works because `mainApi()` hands out the same client to the slices as to this test.
  const calls = (['comboAno', 'getForumMinhasParticipacoes'] as const).map(method =>
    jest.spyOn(mainApi(), method).mockImplementation(() => {
      throw thrown;
    }),
  );
  // For a thrown error, the forum's caller gets the error itself rather than the text, and the
  // flag is expected to stay true.
  expect(await refusals()).toEqual([[undefined, false], [thrown, true], true]);
  // Later tests use the same client and need its real methods back.
  calls.forEach(call => call.mockRestore());
});

test('a failure leaves no older result behind, and the next request is served', async () => {
  await answers('getQuestionario', {idQuestionario: 1});
  await answers('listarQuestoes', [{idQuestao: 1}]);
  await requestGetQuestionario({idQuestionario: 1});
  await requestListarQuestoes({idQuestionario: 1, cdShortname: 'X'});
  expect(store.stateOf(questionario)).toMatchObject({
    questionario: {idQuestionario: 1},
    listaQuestoes: [{idQuestao: 1}],
  });
  // The same null body succeeds for the questionnaire and fails for the questions, because only
  // `listarQuestoes` has `needsBody`.
  await answers('getQuestionario', null);
  await answers('listarQuestoes', null);
  expect(await requestGetQuestionario({idQuestionario: 2})).toMatchObject({outcome: 'ok'});
  expect(await requestListarQuestoes({idQuestionario: 2, cdShortname: 'X'})).toMatchObject({
    outcome: 'failed',
  });
  // The data of questionnaire 1 must be gone, or a screen would show it under questionnaire 2.
  expect(store.stateOf(questionario)).toMatchObject({
    questionario: null,
    listaQuestoes: [],
    listaQuestoesFeching: false,
    listaQuestoesError: 'Não foi possível listar as questões',
  });
  // A failure must not end the serving of this type of request.
  await answers('listarQuestoes', [{idQuestao: 2}]);
  expect(await requestListarQuestoes({idQuestionario: 2, cdShortname: 'X'})).toMatchObject({outcome: 'ok'});
});

test('saves wait their turn, and each caller reads its own result', async () => {
  // The first save is held, so the second has to wait behind it.
  await answers('responderQuestao', {id: 11}, true);
  await answers('responderQuestao', {id: 12});
  const [primeira, segunda] = [1, 2].map(
    idQuestao => ({idQuestionario: 1, idQuestao}) as NovaRespostaQuestao,
  );
  const first = requestResponderQuestao(primeira);
  const second = requestResponderQuestao(segunda);
  await arrived('responderQuestao');
  // Only the first has reached the server. Unlike the combo requests above, a newer save doesn't
  // replace an older one.
  expect(await bodies('responderQuestao')).toEqual([primeira]);
  await server.control.release();
  // The slice has room for one result, yet each outcome carries the state as it was for its own
  // request: 11 here, 12 below.
  expect(await first).toMatchObject({outcome: 'ok', state: {responderQuestao: {id: 11}}});
  expect(await second).toMatchObject({outcome: 'ok', state: {responderQuestao: {id: 12}}});
  expect(await bodies('responderQuestao')).toEqual([primeira, segunda]);
});

test('what still waits when the session changes is dropped, and holds up nobody', async () => {
  // Held, so that hash 1 is running and hash 2 is queued when the session changes.
  await answers('getArquivoDownloadLink', 'https://files.example/1', true);
  const running = requestArquivosDownload({hash: '1', tipo: 'pdf'});
  const waiting = requestArquivosDownload({hash: '2', tipo: 'pdf'});
  await arrived('getArquivoDownloadLink');
  session.raise();
  await answers('getArquivoDownloadLink', 'https://files.example/3');
  const next = await requestArquivosDownload({hash: '3', tipo: 'pdf'});
  // Hash 3 is served while the answer for hash 1 is still held back, so the old queue doesn't
  // block the new session.
  expect(next).toMatchObject({outcome: 'ok', state: {downloadLink: 'https://files.example/3'}});
  await server.control.release();
  expect([await running, await waiting]).toEqual([{outcome: 'superseded'}, {outcome: 'superseded'}]);
  // These are hashes 1 and 3; hash 2 was never sent.
  expect(await server.control.received('getArquivoDownloadLink')).toHaveLength(2);
});
