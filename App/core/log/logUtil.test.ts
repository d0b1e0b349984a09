import {startTokenServer} from '../http/tokenServer.fake';
import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';
import {logUtil} from './logUtil';
import {postEvent} from './postEvent';
import {sessionText} from './sessaoBuilder';

const EVENTO = '/main/log-acesso-api-controller/api/evento/';
const SESSAO = '/main/log-acesso-api-controller/api/sessao/';
const cursos = (...codes: string[]) => JSON.stringify({cursoList: codes.map(cdCurso => ({cdCurso}))});

let server: Awaited<ReturnType<typeof startTokenServer>>;
beforeAll(async () => {
  server = await startTokenServer();
  globalThis.localServerPort = new URL(server.url).port;
});
afterAll(() => server.close());
beforeEach(() => session.setCredentials('123456-7', 'segredo'));

test.each([
  ['a signed-in student', '42', cursos('DIR', 'ADM'), {idSessao: {id: 42}, cdCurso: 'DIR,ADM'}],
  ['a sign-out', '', '', {idSessao: {id: 1}, cdCurso: ''}],
  ['a number with a tail', '7x', cursos(), {idSessao: {id: 7}, cdCurso: ''}],
  ['an unreadable user record', '7', '{', {idSessao: {id: 7}, cdCurso: ''}],
])('an event after %s', async (_, idSessao, userDetail, expected) => {
  await keyValue.multiSet([
    ['idSessao', idSessao],
    ['userDetail', userDetail],
  ]);
  const builder = await logUtil.eventoBuilder();
  expect(builder?.build()).toMatchObject({...expected, cdUsuario: '123456-7'});
});

test('an event goes out with every field, the unset ones as null, and no empty result', async () => {
  server.answer(EVENTO, [200, {}]);
  await postEvent(evento => evento.tipoEvento('CLICOU').tela('HomeScreen').status(1));
  expect(server.received[0].line).toBe(`POST ${EVENTO}`);
  expect(server.received[0].body).toBe(
    '{"idSessao":{"id":7},"idTipoEvento":{"dsTipoEvento":"CLICOU"},"idTipoConteudo":null,"cdUsuario":"123456-7",' +
      '"cdCurso":"","cdShortname":null,"cdConteudo":null,"cdTela":"HomeScreen","cdItemTela":null,"vlStatus":1}',
  );
});

test('no event goes out when the session cannot be read, and none of its failures comes back', async () => {
  server.reset();
  jest.spyOn(keyValue, 'multiGet').mockRejectedValueOnce(new Error('locked'));
  await postEvent(evento => evento.tipoEvento('LOGOUT'));
  expect(server.received).toEqual([]);
  server.answer(EVENTO, 'cut');
  await postEvent(evento => evento.tipoEvento('LOGOUT'));
  expect(server.received).toHaveLength(1);
});

test('events go out one at a time, in the name of the session that they tell of, and none waits long', async () => {
  server.reset();
  server.answer(EVENTO, [200]);
  const release = server.hold(EVENTO);
  const arrived = async (count: number) => {
    while (server.received.length < count) await new Promise(resolve => setImmediate(resolve));
  };
  await session.storeTokens({token: 'T1', refreshToken: 'R1'});
  const realTimeout = setTimeout;
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick']});
  const posts = ['ACESSO A TELA', 'CLICOU', 'LOGOUT'].map(tipo =>
    postEvent(evento => evento.tipoEvento(tipo)),
  );
  await session.signOut();
  await arrived(1);
  await new Promise(resolve => realTimeout(resolve, 50));
  expect(server.received).toHaveLength(1);
  jest.advanceTimersByTime(5000);
  await posts[0];
  await arrived(2);
  release();
  await Promise.all(posts);
  jest.useRealTimers();
  expect(server.received.map(({headers}) => headers.authorization)).toEqual(['T1', 'T1', 'T1']);
});

test('a session row goes out with all its fields; the phone keeps it without the token', async () => {
  server.reset();
  server.answer(SESSAO, [200, {id: 9, cdUsuario: '123456-7', token: 'T1'}]);
  const row = logUtil
    .sessaoBuilder()
    .usuario('123456-7')
    .formaAcesso('MOBILE APP')
    .dispositivoAcesso('CELULAR');
  const created = await logUtil.criarSessao(row.token('T1').build());
  expect(JSON.parse(server.received[0].body)).toEqual({
    cdUsuario: '123456-7',
    idFormaAcesso: {dsFormaAcesso: 'MOBILE APP'},
    dsDispositivoAcesso: 'CELULAR',
    dsBrowser: null,
    vlLatitude: null,
    vlLongitude: null,
    token: 'T1',
    dsTipoConteudo: null,
  });
  expect(sessionText(created!)).toBe('{"id":9,"cdUsuario":"123456-7"}');
});

test("whoever uses the phone after an applicant is not recorded in the applicant's session", async () => {
  server.reset();
  server.answer(SESSAO, [200, {id: 9}]);
  await logUtil.criarSessao(logUtil.sessaoBuilder().token('').build());
  await keyValue.multiSet([
    ['idSessao', ''],
    ['token', ''],
  ]);
  expect((await logUtil.eventoBuilder())?.build().idSessao).toEqual({id: 1});
});
