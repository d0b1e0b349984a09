/*
 * Runs the whole login chain against a local server and checks what the student sees, what the
 * device keeps and what the server received. The tests sign in through `entrar`, mostly after
 * setting a fault that makes a route fail, hang or answer with something odd. The login doesn't
 * wait for the usage log and some lookups, so their effects are polled with `waitFor`. Where a
 * test signs in twice, the first login supplies the state that the second one must keep or
 * replace.
 */
import {screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {postEvent} from '@/core/log/postEvent';
import {marketingCloud} from '@/core/platform/services/marketingCloud';
import {keyValue} from '@/core/platform/storage/keyValue';
import {getNmPerfil} from '@/core/profile/currentProfile';
import {loadStoredSession} from '@/core/session/loadStoredSession';
import {session} from '@/core/session/session';
import {signOut} from '@/navigation/signOut';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import type {Fault} from '../../../../local-server/faults';
import type {Evento, Sessao} from '../../../../local-server/main/account/usageLog';
import {realizarLogin} from './realizarLogin';

const SENHA = 'norvel123';
const server = localServer();

const contexto = {setUserDetail: jest.fn(), setUltimoUsuario: jest.fn(), setTipoAluno: jest.fn()};
const entrar = (nome: string, senha = SENHA, flContaEscolhida = false) =>
  realizarLogin(contexto, nome, senha, flContaEscolhida);

beforeEach(async () => {
  // The context mocks live as long as the file. Without clearing, the exact call lists checked on
  // `setTipoAluno` and `setUserDetail` would still hold the calls of earlier tests.
  jest.clearAllMocks();
  const routes = [
    'HomeScreen',
    'LoginScreen',
    'SelecaoPerfilScreen',
    'RegrasAcessoScreen',
    'AtualizarSenhaScreen',
  ];
  // The tests recognize a screen by its route name in the rendered text, so each route the chain
  // can open has to be listed.
  await renderInApp(<Text>LoginScreen</Text>, {login: null, routes});
});

const sessoes = async () => (await server.control.get('', 'sessoes')) as Sessao[];
const eventos = async () => (await server.control.get('', 'eventos')) as Evento[];
/**
 * A request counts as soon as it arrives, even while its answer is held back, which lets a test
 * wait for the moment a login is stuck.
 */
const pedidos = async (target: string) => (await server.control.received(target)).length;
/**
 * Tells whether the app's next start would try the stored login again.
 */
const flEntraSozinho = async () => (await loadStoredSession()).isLoginOpen;

test('a student comes in: one row, one event with its id, and everything stored', async () => {
  const setContactKey = jest.spyOn(marketingCloud, 'setContactKey');
  expect(await entrar('123456-7')).toBe(true);
  expect(await screen.findByText(/HomeScreen/)).toBeTruthy();

  const [sessao] = await sessoes();
  expect(sessao).toMatchObject({cdUsuario: '123456-7', dsDispositivoAcesso: 'CELULAR'});
  // The login has already returned by now, so the event may still be on its way. Comparing the
  // whole array also proves that there is just one.
  await waitFor(async () =>
    expect(await eventos()).toEqual([
      expect.objectContaining({
        idSessao: {id: sessao.id},
        idTipoEvento: {dsTipoEvento: 'ACESSOU'},
        cdUsuario: '123456-7',
        cdConteudo: '123456-7',
        cdCurso: 'EGRAD_ENGSOFT',
        cdTela: 'LoginScreen',
      }),
    ]),
  );
  await waitFor(() => expect(setContactKey).toHaveBeenCalledWith('0011234567NVL'));
  // The chain first clears the kind of the previous student with null. The real value follows from
  // a lookup that the login doesn't wait for.
  await waitFor(() => expect(contexto.setTipoAluno.mock.calls).toEqual([[null], ['aluno']]));
  expect(await keyValue.get('idSessao')).toBe(String(sessao.id));
  // The session text is written to plain key-value storage and must not carry the token along.
  expect(await keyValue.get('sessao')).not.toContain(sessao.token);
  expect(await keyValue.get('msToken')).toBeTruthy();
  expect(await flEntraSozinho()).toBe(true);
});

test('nothing of the student before is left, also when the new login comes no further', async () => {
  // Passing the account as already chosen skips the list of accounts, so this login runs to its
  // end and leaves a user record behind.
  await entrar('423456-2', SENHA, true);
  await keyValue.set('lormi_novo_norvel', 'true');
  await server.control.fault('POST /token/create', {status: 500});
  await entrar('123456-7').catch(() => undefined);
  const left = await keyValue.multiGet(['token', 'userDetail', 'lormi_novo_norvel']);
  // An empty string counts as nothing left, just as null does.
  expect(left.map(([, value]) => value || null)).toEqual([null, null, null]);
});

test('a CPF with several accounts leads to the choice, and nothing else has happened yet', async () => {
  await entrar('99351819019');
  const shown = await screen.findByText(/SelecaoPerfilScreen/);
  // The third child of the rendered text holds the route's parameters as JSON.
  const {perfis} = JSON.parse(shown.props.children[2]);
  expect(perfis.map(({cdUsuario}: {cdUsuario: string}) => cdUsuario)).toEqual(['423456-2', '433456-6']);
  // Storage gets all three accounts, while the screen is offered the two whose profile has
  // permission.
  expect(JSON.parse((await keyValue.get('perfis')) ?? '')).toHaveLength(3);
  expect(await keyValue.get('idSessao')).toBeTruthy();
  // The chain stops at the choice: no microservice token requested, no user record stored and no
  // event sent.
  expect([await pedidos('/oauth/token'), await keyValue.get('userDetail'), await eventos()]).toEqual([
    0,
    null,
    [],
  ]);
});

test('the user record and the rules go out beside the list of accounts', async () => {
  // With the list of accounts held back, the two other requests can only arrive if the chain
  // doesn't wait for the list before sending them.
  await server.control.fault('getDadosLoginUsuario', {hold: true});
  const login = entrar('123456-7');
  await waitFor(async () =>
    expect([await pedidos('/info-login'), await pedidos('getRegraAcesso')]).toEqual([1, 1]),
  );
  await server.control.release();
  expect(await login).toBe(true);
  // Still one request each, so the chain has used the early answers and not asked again.
  expect([await pedidos('/info-login'), await pedidos('getRegraAcesso')]).toEqual([1, 1]);
});

test.each<[string, Fault]>([
  ['fail', {status: 500}],
  ['refuse the token', {status: 401}],
  ['refuse the login', {status: 401, body: {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'}}],
])('with several accounts, user record and rules that %s cost nothing', async (_, fault) => {
  // This login leaves one event behind, the only one that may exist at the end.
  await entrar('123456-7');
  await waitFor(async () => expect(await eventos()).toHaveLength(1));
  await server.control.fault('/info-login', fault);
  await server.control.fault('getRegraAcesso', fault);
  await server.control.fault('getDadosLoginUsuario', {hold: true});
  const login = entrar('99351819019');
  // Both failures have to reach the app before the list does. Otherwise the test would not show
  // that they are kept quiet until the number of accounts is known.
  await waitFor(async () => {
    const recebidos = await server.control.received('/controle-acesso-api-controller/');
    expect(recebidos.filter(({status}) => status === fault.status)).toHaveLength(2);
  });
  await server.control.release();
  expect(await login).toBe(true);
  expect(await screen.findByText(/SelecaoPerfilScreen/)).toBeTruthy();

  // Even a 401 has caused no token renewal, and the single event is the one of the first login, so
  // the failures weren't logged.
  expect([await pedidos('/token/renew'), await eventos()]).toEqual([0, [expect.anything()]]);
  expect(await session.credentials()).toEqual({username: '99351819019', password: SENHA});
  expect([Boolean(await keyValue.get('token')), await flEntraSozinho()]).toEqual([true, true]);
});

// The last row of the chain decides between three screens. The first case passes its account as
// chosen, which keeps it from ending at the choice again. The case with rules also checks that
// they reach the screen in order, QUIZ_NPS before ATUALIZAR_CADASTRO.
test.each([
  ['the chosen account, where the server answers with all of them', '443456-0', true, /HomeScreen/],
  ['rules', '523456-3', false, /RegrasAcessoScreen \{"regrasAcesso":\[.*QUIZ_NPS.*ATUALIZAR_CADASTRO/],
  ['a password to change', '623456-6', false, /AtualizarSenhaScreen/],
])('%s', async (_, login, flContaEscolhida, tela) => {
  await entrar(login, SENHA, flContaEscolhida);
  expect(await screen.findByText(tela)).toBeTruthy();
});

test('rules leave no home screen below that the back button could lead to', async () => {
  await entrar('123456-7');
  // The home screen of the first login is open at this point, so the chain has to reset the stack
  // instead of replacing its top screen.
  await entrar('523456-3');
  expect(await screen.findByText(/RegrasAcessoScreen/)).toBeTruthy();
  // A screen further down the stack is hidden, and a plain query would miss it.
  expect(screen.queryByText(/HomeScreen/, {includeHiddenElements: true})).toBeNull();
});

const FALHA_TOKEN = 'Falha ao realizar o login, verifique seu usuário / senha.';
const SEM_SERVICO = 'Falha ao realizar o login, verifique sua conexão com a internet.';
const FALHA_REGRAS = 'Falha ao buscar os dados de acesso, por favor, tente novamente.';

// The columns are the login name, the password, the route that fails, the text for the student,
// the `dsRetorno` of the logged event and whether the next start tries again. `undefined` means
// that no event with an error is expected. A wrong password and a failing token service share one
// text, but only the wrong password ends the automatic login.
test.each([
  ['a wrong password', '123456-7', 'errada', null, FALHA_TOKEN, undefined, false],
  ['a token service out of order', '123456-7', SENHA, 'token/create', FALHA_TOKEN, undefined, true],
  [
    'a teacher',
    '633456-0',
    SENHA,
    null,
    /^Somente é permitido as seguintes modalidades/,
    'Tentou logar com perfil não permitido',
    false,
  ],
  [
    'no user record',
    '123456-7',
    SENHA,
    '/info-login',
    /^Falha ao buscar as informações do usuário, por favor, tente novamente\.$/,
    /^Falha ao buscar as informações do usuário, por favor, tente novamente\. Request failed/,
    true,
  ],
  ['no rules', '123456-7', SENHA, 'getRegraAcesso', FALHA_REGRAS, FALHA_REGRAS, true],
])('%s: the text, the event, and who is tried again', async (_, login, senha, alvo, texto, retorno, fl) => {
  if (alvo) await server.control.fault(alvo.includes('create') ? `POST /${alvo}` : alvo, {status: 500});
  await expect(entrar(login, senha)).rejects.toThrow(texto);
  expect(await flEntraSozinho()).toBe(fl);
  const esperados = retorno ? [retorno] : [];
  await waitFor(async () => {
    const retornos = (await eventos()).map(({dsRetorno}) => dsRetorno);
    // Strings and patterns both work here, as `stringMatching` takes either. The comparison of
    // whole arrays rules out a second event.
    expect(retornos).toEqual(esperados.map(one => expect.stringMatching(one)));
  });
});

// None of these answers says anything about the password, so the student is told about the
// connection and the stored login survives. For a 500 the body makes the difference: with an HTML
// page it lands here, while the 500 without a set body in the table above gives the text about
// user and password.
test.each<[string, Fault]>([
  ['no answer', {end: 'cut'}],
  ['a gateway without a service behind it', {status: 502, body: {message: 'Bad gateway'}}],
  ['a service in maintenance', {status: 503}],
  ['a page', {status: 200, body: '<html>Em manutenção</html>'}],
  ['the page of a server error', {status: 500, body: '<html>Em manutenção</html>'}],
  ['a firewall', {status: 403, body: '<html>'}],
  ['an answer that says nothing', {status: 200, body: {}}],
])('%s in the place of a token is no wrong password, and costs nobody the login', async (_, fault) => {
  // A first login that works gives the failing one something to lose.
  await entrar('123456-7');
  await server.control.fault('POST /token/create', fault);
  await expect(entrar('123456-7')).rejects.toThrow(SEM_SERVICO);
  expect(await flEntraSozinho()).toBe(true);
  expect(await session.passwordOf('123456-7')).toBe(SENHA);
});

test('numbers in the place of the CPF and the account keep nobody out', async () => {
  // Both answers carry numbers where the app works with strings. The chain has to convert them
  // before it formats, compares or stores them.
  await server.control.fault('getDadosLoginUsuario', {status: 200, body: [{cdUsuario: 1234567}]});
  const usuario = {cdUsuario: 1234567, nmPerfil: 'aluno', cpf: 52998224725};
  await server.control.fault('/info-login', {status: 200, body: usuario});
  expect(await entrar('1234567')).toBe(true);
  // The CPF came as the number 52998224725, yet the password is found under its punctuated form.
  expect(await session.passwordOf('529.982.247-25')).toBe(SENHA);
  await waitFor(async () => expect(await pedidos('/oauth/token')).toBe(1));
});

test('a user record that never comes is told in words for the student', async () => {
  // A cut connection gets the text about the connection, unlike a 500 on the same route, which has
  // a text of its own.
  await server.control.fault('/info-login', {end: 'cut'});
  await expect(entrar('123456-7')).rejects.toThrow(SEM_SERVICO);
  expect(await flEntraSozinho()).toBe(true);
});

// A status of 200 doesn't make an answer usable. The record without `nmPerfil` fails the
// permission check, but as it names no profile the stored login stays open for the next start.
test.each([
  ['a page in the place of the user record', '/info-login', '<html>', /^Falha ao buscar as informações/],
  ['a list in the place of the user record', '/info-login', [null], /^Falha ao buscar as informações/],
  ['a user record that says nothing', '/info-login', {message: 'Tente mais tarde'}, /^Somente é permitido/],
  ['a page in the place of the access rules', 'getRegraAcesso', '<html>', FALHA_REGRAS],
])('%s lets nobody in and refuses nobody', async (_, alvo, body, texto) => {
  await server.control.fault(alvo, {status: 200, body});
  await expect(entrar('123456-7')).rejects.toThrow(texto);
  expect(await flEntraSozinho()).toBe(true);
});

test.each([
  ['for a wrong password', '123456-7', 'errada'],
  ['for the profile', '633456-0', SENHA],
])('a login refused %s leaves the remembered one', async (_, login, senha) => {
  await entrar('123456-7');
  await expect(entrar(login, senha)).rejects.toThrow();
  expect(await session.credentials()).toEqual({username: '123456-7', password: SENHA});
  // The CPF was not typed by the student. The first login learned it from the user record and
  // stored the password for it too.
  expect(await session.passwordOf('52998224725')).toBe(SENHA);
  // The profile is checked before the password is accepted, so nothing is kept for the refused
  // account.
  expect(await session.passwordOf('633456-0')).toBeUndefined();
});

test('a refused profile is the current one, and its user record is not kept', async () => {
  await entrar('633456-0').catch(() => undefined);
  // The current profile changes although the login is refused. `guardarUsuario`, which hands over
  // and stores the record, isn't reached once `verificarPerfil` has thrown.
  expect(getNmPerfil()).toBe('professor');
  expect(contexto.setUserDetail).not.toHaveBeenCalled();
  expect(await keyValue.get('userDetail')).toBeFalsy();
});

test('without the list of accounts the chain goes on', async () => {
  await server.control.fault('getDadosLoginUsuario', {status: 500});
  await entrar('1234567');
  expect(await screen.findByText(/HomeScreen/)).toBeTruthy();
  // One event reports the failed list, the other one the access itself.
  await waitFor(async () => expect(await eventos()).toHaveLength(2));
  const falha = (await eventos()).find(({dsRetorno}) => dsRetorno);
  expect(falha).toMatchObject({cdConteudo: '123456-7', idTipoEvento: {dsTipoEvento: 'ERRO'}});
  // With no list to name the account, the microservice token is requested with the code from the
  // user record.
  expect(await pedidos('/oauth/token')).toBe(1);
});

test('a hanging usage log holds up no login, and each event waits for the id of its own one', async () => {
  // Both logins get stuck at recording their session, so neither has an id while the clicks and
  // the sign-out happen.
  await server.control.fault('/api/sessao/', {hold: true, times: 2});
  for (const nome of ['123456-7', '223456-1']) {
    await entrar(nome);
    void postEvent(evento => evento.tipoEvento('CLICOU'));
    // Only the first student signs out, so that the id of that session arrives when its owner has
    // already gone.
    if (nome === '123456-7') await signOut();
  }
  expect([(await keyValue.get('idSessao')) || null, await eventos()]).toEqual([null, []]);

  await server.control.release();
  await waitFor(async () => expect(await eventos()).toHaveLength(5));
  // Maps each session id to its owner. An event sent with the wrong id would then show two
  // different students in its line.
  const donos = Object.fromEntries((await sessoes()).map(({id, cdUsuario}) => [id, cdUsuario]));
  const recebidos = (await eventos()).map(({idTipoEvento, cdUsuario, idSessao}) =>
    [idTipoEvento.dsTipoEvento, cdUsuario, donos[idSessao.id]].join(),
  );
  // The events may arrive in any order, hence the sorting. Two accesses, two clicks and one
  // sign-out make five.
  expect(recebidos.sort()).toEqual([
    'ACESSOU,123456-7,123456-7',
    'ACESSOU,223456-1,223456-1',
    'CLICOU,123456-7,123456-7',
    'CLICOU,223456-1,223456-1',
    'LOGOUT,123456-7,123456-7',
  ]);
  // The late id of the first session must not replace that of the student who is signed in now.
  expect(donos[Number(await keyValue.get('idSessao'))]).toBe('223456-1');
});

test('a login that another one has overtaken, or that was left, does nothing more', async () => {
  // A hold without `times` catches one request, so the second login passes while the first one
  // hangs.
  await server.control.fault('/info-login', {hold: true});
  const lento = entrar('523456-3');
  await waitFor(async () => expect(await pedidos('/info-login')).toBe(1));
  expect(await entrar('123456-7')).toBe(true);
  await server.control.release();
  expect(await lento).toBe(false);
  expect(screen.queryByText(/RegrasAcessoScreen/)).toBeNull();
  // A single call, from the overtaking login: the slow one stopped before it handed over its user
  // record.
  expect(contexto.setUserDetail.mock.calls).toEqual([[expect.objectContaining({cdUsuario: '123456-7'})]]);
  expect(await session.credentials()).toMatchObject({username: '123456-7'});

  await server.control.fault('POST /token/create', {hold: true});
  const deixado = entrar('523456-3');
  // The two logins above made one token request each, so the third one belongs to the login that
  // is about to be left.
  await waitFor(async () => expect(await pedidos('/token/create')).toBe(3));
  await session.signOut();
  await server.control.release();
  expect(await deixado).toBe(false);
  // The token that arrives after the sign-out is not stored and doesn't reopen the login.
  expect([await keyValue.get('token'), await flEntraSozinho()]).toEqual([null, false]);
});
