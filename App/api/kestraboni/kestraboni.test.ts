import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {kestraboniFinanceiroApi} from './KestraboniFinanceiroApi';
import {aguardarRotasLormi, buscarRotasLormi, usaRotasLormi, verificarSeUsaraRotasLormi} from './rotasLormi';
import {formatarNascimento, gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

const server = localServer();
const ALUNO = '123456-7';
const CHECK = '/security/check';
const ROTAS = '/method/renegotiation/';
const rotas = () => keyValue.get('lormi_novo_norvel');
const requests = async (target: string) => (await server.control.received(target)).length;

beforeEach(async () => {
  await signIn(ALUNO);
});

test.each([
  ['1999-01-15', '15/01/1999'],
  ['1999-01-15T23:30:00Z', '15/01/1999'],
  ['15/01/1999', '15/01/1999'],
  // Midnight in São Paulo's summer time.
  [Date.parse('1999-01-15T02:00:00Z'), '15/01/1999'],
])('a birth date %p is sent as %p', (nascimento, esperado) =>
  expect(formatarNascimento(nascimento)).toBe(esperado),
);

test('the token is kept for the finance screens, and the routes follow the answer', async () => {
  await server.control.set(ALUNO, 'renegociacaoKestraboni', 'NEW');
  await buscarRotasLormi();
  expect(await rotas()).toBe('true');
  expect(await keyValue.get('lormi_espe')).toBe('ESP_EGRAD_ENGSOFT');
  expect(await keyValue.get('lormi_curso')).toBe('LY_EGRAD_ENGSOFT');
  expect(await keyValue.get('jwt_token_lormi_date')).toMatch(/^\d{4}-.*Z$/);
  const [asked] = await server.control.received(CHECK);
  expect(JSON.parse(asked.body)).toEqual({username: '52998224725', birthDay: '15/01/1999'});
  expect(asked.headers).not.toHaveProperty('authorization');
});

test.each([
  ['another method', {body: {type: 'new'}, status: 200}, 'false'],
  ['a JSON error', {body: {message: 'Erro'}, status: 500}, 'false'],
  ['a page in place of JSON', {body: '<html>', status: 502}, 'true'],
  ['no answer', {end: 'cut' as const}, 'true'],
])('the stored route after %s', async (_, fault, esperado) => {
  await keyValue.set('lormi_novo_norvel', 'true');
  await server.control.fault(ROTAS, fault);
  await buscarRotasLormi();
  expect(await rotas()).toBe(esperado);
});

test('without a token no route is asked for', async () => {
  await keyValue.set('lormi_novo_norvel', 'true');
  await server.control.fault('getDadosCadastrais', {status: 500});
  expect(await gerarTokenKestraboniComDadosCadastrais()).toBeUndefined();
  await verificarSeUsaraRotasLormi(undefined, undefined, undefined, undefined);
  expect([await requests(CHECK), await requests(ROTAS), await rotas()]).toEqual([0, 0, 'true']);
});

test('an answer for the student before writes nothing', async () => {
  await server.control.fault(CHECK, {hold: true});
  const late = buscarRotasLormi();
  while (!(await requests(CHECK)));
  await session.signOut();
  await server.control.release();
  await late;
  expect((await rotas()) || (await keyValue.get('jwt_token_lormi'))).toBeFalsy();
});

test('a refused token is renewed, and each request repeated, once', async () => {
  const {buscarBancosPixAutomatico, getLinhaDigitavel} = kestraboniFinanceiroApi();
  await gerarTokenKestraboniComDadosCadastrais();
  await server.control.expireTokens(undefined, 'kestraboni');
  const [bancos, linha] = await Promise.all([buscarBancosPixAutomatico(), getLinhaDigitavel('700123')]);
  expect([bancos.ok, linha.ok, await requests(CHECK)]).toEqual([true, true, 2]);

  await server.control.fault('/billet/line/', {status: 401, times: null});
  expect((await getLinhaDigitavel('700123')).status).toBe(401);
  expect(await requests('/billet/line/')).toBe(4);
});

test('a refusal of the institution counts for a minute, or until the next login', async () => {
  await server.control.fault(CHECK, {status: 401, body: {message: 'Dados não conferem'}, times: 2});
  await buscarRotasLormi();
  await usaRotasLormi();
  await gerarTokenKestraboniComDadosCadastrais();
  expect((await kestraboniFinanceiroApi().getLinhaDigitavel('700123')).status).toBe(401);
  expect(await requests(CHECK)).toBe(1);

  await session.signOut();
  await signIn(ALUNO);
  await buscarRotasLormi();
  await buscarRotasLormi();
  expect(await requests(CHECK)).toBe(2);

  jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 60_000);
  await buscarRotasLormi();
  jest.restoreAllMocks();
  expect([await rotas(), await requests(CHECK)]).toEqual(['false', 3]);
});

test('a renewal that is refused to the student before holds up no other one', async () => {
  const {getLinhaDigitavel} = kestraboniFinanceiroApi();
  await gerarTokenKestraboniComDadosCadastrais();
  await server.control.expireTokens(undefined, 'kestraboni');
  await server.control.fault(CHECK, {hold: true, status: 401});
  const late = getLinhaDigitavel('700123');
  while ((await requests(CHECK)) < 2);
  await session.signOut();
  await signIn('223456-1');
  const linha = await Promise.race([getLinhaDigitavel('700123'), late]);
  expect(linha.ok).toBe(true);
  await server.control.release();
  await late;
  await server.control.expireTokens(undefined, 'kestraboni');
  expect((await getLinhaDigitavel('700123')).ok).toBe(true);
});

describe('whoever waits for the routes', () => {
  test('waits for the running search, and starts none of his own', async () => {
    await server.control.fault(ROTAS, {delay: 50});
    void buscarRotasLormi();
    await aguardarRotasLormi();
    await aguardarRotasLormi();
    expect([await rotas(), await requests(CHECK)]).toEqual(['false', 1]);
  });

  test('starts a lost search again', async () => {
    for (const fault of [{status: 503}, {status: 403, body: '<html>'}, {end: 'cut' as const}])
      await server.control.fault(CHECK, fault);
    for (let search = 0; search < 4; search += 1) await aguardarRotasLormi();
    await aguardarRotasLormi();
    expect([await rotas(), await requests(CHECK)]).toEqual(['false', 4]);
  });

  test('asks again after an error, which counts as "no" until then', async () => {
    await server.control.set(ALUNO, 'renegociacaoKestraboni', 'NEW');
    await server.control.fault(ROTAS, {body: {message: 'Erro'}, status: 500});
    await buscarRotasLormi();
    expect(await rotas()).toBe('false');
    expect(await usaRotasLormi()).toBe(true);
    expect([await usaRotasLormi(), await requests(ROTAS)]).toEqual([true, 2]);
  });

  test('goes by the latest answer while there is no new one, also after the next login', async () => {
    await server.control.set(ALUNO, 'renegociacaoKestraboni', 'NEW');
    await buscarRotasLormi();
    for (const fault of [{body: {message: 'Erro'}, status: 500}, {end: 'cut' as const}]) {
      await session.signOut();
      await signIn(ALUNO);
      await server.control.fault(ROTAS, {...fault, times: null});
      expect([await usaRotasLormi(), (await rotas()) === 'true']).toEqual([true, false]);
      await server.control.clearFaults();
    }
    await server.control.set(ALUNO, 'renegociacaoKestraboni', 'OLD');
    expect(await usaRotasLormi()).toBe(false);
  });

  test('is held up for ten seconds at the most, counted from the start of the search', async () => {
    jest.useFakeTimers({doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate']});
    await server.control.fault('getDadosCadastrais', {end: 'never'});
    void buscarRotasLormi();
    jest.advanceTimersByTime(10000);
    await aguardarRotasLormi();
    jest.useRealTimers();
    expect(await rotas()).toBeFalsy();
  });
});
