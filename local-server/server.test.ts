/*
 * Tests the local server from outside, over real HTTP, together with the control object that tests
 * use to change its state. One server is started for all tests and reset after each, so that
 * changed states, faults and stored events don't reach the next test. Most tests sign in, pass the
 * token to call and compare the status and data; the rest use fetch directly, where they need a
 * form, raw bytes or a header of their own.
 */
import '../jest.http';

import type {DisciplinaDetalhada} from '../App/api/main/ambiente/disciplinasTypes.ts';
import type {UserDetail} from '../App/core/session/types.ts';
import {regrasProntas} from './main/accessRules.ts';
import type {Evento} from './main/account/usageLog.ts';
import {checked} from './loadPeople.ts';
import {start, type LocalServer} from './start.ts';

let server: LocalServer;
beforeAll(async () => {
  server = await start({newsDelay: 0});
});
afterEach(() => server.control.reset());
afterAll(() => server.close());

interface Answer {
  status: number;
  data: unknown;
}

/**
 * Gives back an error status as a normal result, and rejects only when the connection fails, which
 * the tests of faults rely on. Text that isn't JSON, such as a page or an empty answer, comes back
 * as a string. An undefined body is left out altogether, because fetch refuses a GET that has one.
 */
async function call(verb: string, path: string, token = '', body?: unknown): Promise<Answer> {
  const response = await fetch(server.url + path, {
    method: verb,
    headers: {Authorization: token, 'Content-Type': 'application/json'},
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  const text = await response.text();
  try {
    return {status: response.status, data: JSON.parse(text)};
  } catch {
    return {status: response.status, data: text};
  }
}

const TOKEN = '/main/auth-api-controller/auth/token';
const USER = '/main/controle-acesso-api-controller/api/usuario/info-login';

/**
 * Doesn't check that the sign-in worked: after a refusal the result simply has no token, and the
 * password test makes use of that.
 */
async function signIn(username: string, password = 'norvel123') {
  const {data} = await call('POST', `${TOKEN}/create`, '', {username, password});
  return data as {token: string; refreshToken: string};
}

test('an answer that nobody has written is a 501 with its path in the log, never an empty one', async () => {
  // The spy records the log line and keeps it out of the test's output.
  const log = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
  expect((await call('GET', '/lyceum/nada/aqui')).status).toBe(501);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('GET /lyceum/nada/aqui'));
  log.mockRestore();
});

test('an address longer than any that the app means to send is refused, and named in the log', async () => {
  const log = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
  const findFile = (name: string) =>
    call(
      'GET',
      `/main/central-anexo-api-controller/api/anexo/findBy/id/1/nmOriginalArquivo/${name}/path/arquivo-geral`,
    );
  // Each "ç" takes six characters once encoded, so this name has 762 and still gets through to the
  // token check, which answers 401.
  expect((await findFile(encodeURIComponent('ç'.repeat(127)))).status).toBe(401);
  expect(log).not.toHaveBeenCalled();
  // Encoding makes 21 characters of each 11, so this name has 1050 and is refused for its length.
  // It comes after the check that nothing was logged, since both share one spy.
  expect((await findFile(encodeURIComponent('{"ok":true}'.repeat(50)))).status).toBe(414);
  expect(log).toHaveBeenCalledWith(expect.stringContaining('414 GET /main/central-anexo-api-controller'));
  log.mockRestore();
});

test('a back end answers at its bare address, which some settings are', async () => {
  expect(await call('GET', '/site')).toMatchObject({
    status: 200,
    data: expect.stringContaining('Drovenalia'),
  });
});

test('names that nothing has are refused, so that no test waits for them in vain', async () => {
  const {received, fault, get, expireTokens, setClock} = server.control;
  // Without this refusal, a loop that waits for a misspelt request to arrive would never end.
  await expect(received('getForumLst')).rejects.toThrow('No endpoint is called "getForumLst"');
  await expect(fault('getForumLst', {status: 500})).rejects.toThrow('getForumLst');
  // These are a misspelt path, a verb that doesn't go with the path, a segment too many, and a
  // path that no endpoint has. Each message has to quote the target as it was given.
  for (const target of ['/usuario/info-lgin', 'DELETE /info-login', '/usuario/info-login/1', '/planos/'])
    await expect(received(target)).rejects.toThrow(`"${target}"`);
  await expect(get('123456-7', 'disciplnas')).rejects.toThrow('No state is called "disciplnas"');
  await expect(expireTokens('123456-7', 'gateway')).rejects.toThrow('No back end is called "gateway"');
  await expect(expireTokens('123456')).rejects.toThrow('Nobody has the account "123456"');
  // This back end is known, unlike "gateway", but the account has no tokens there, so the message
  // is another one.
  await expect(expireTokens('123456-7', 'kestraboni')).rejects.toThrow(
    '"123456-7" has no tokens of "kestraboni"',
  );
  await expect(setClock('amanhã')).rejects.toThrow('"amanhã" is no time');

  // Builds the smallest person that passes the type, so that only the dados under test can be the
  // reason for a refusal.
  const pessoa = (dados: object) => ({
    tipo: 'Aluna',
    nome: 'ANA',
    cpf: '1',
    senha: '',
    nascimento: '',
    email: '',
    contas: [{cdUsuario: '2', perfil: 'aluno', cursos: [], dados: {...dados}}],
  });
  // checked throws at once instead of rejecting, hence the function around the call.
  expect(() => checked([pessoa({disciplnas: []})])).toThrow('disciplnas');
  expect(() => checked([pessoa({servicos: {}})])).toThrow('servicos');
  // The same person twice is refused, and the message names the repeated cpf.
  expect(() => checked([pessoa({}), pessoa({})])).toThrow('"1"');
});

test('a token ends, renews once, and a refused login is told apart', async () => {
  const first = await signIn('123456-7');
  expect(await call('GET', USER, first.token)).toMatchObject({status: 200, data: {cdUsuario: '123456-7'}});

  // Without an account this ends everybody's access tokens, but the refresh token still works
  // afterwards.
  await server.control.expireTokens();
  expect((await call('GET', USER, first.token)).status).toBe(401);
  // The body is the refresh token itself, as a JSON string and not within an object.
  const {data} = await call('POST', `${TOKEN}/renew`, '', first.refreshToken);
  expect((await call('GET', USER, (data as typeof first).token)).status).toBe(200);
  // A refresh token is used up by its first renewal, so the second attempt fails.
  expect((await call('POST', `${TOKEN}/renew`, '', first.refreshToken)).status).toBe(401);
  expect((await call('POST', `${TOKEN}/renew`, '', '')).status).toBe(401);

  expect(await call('POST', `${TOKEN}/create`, '', {username: '123456-7', password: 'errada'})).toEqual({
    status: 401,
    data: {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'},
  });
});

test('a changed password counts for all accounts and ends the forced change', async () => {
  // Reads the middle part of the token, its payload, without checking the signature. The dat field
  // holds trs: true while the password has to be changed, and is an empty object afterwards.
  const forced = async (token: string) =>
    JSON.parse(Buffer.from(token.split('.')[1], 'base64url').toString()).dat;
  const {token} = await signIn('623456-6');
  expect(await forced(token)).toEqual({trs: true});
  // This address takes the token after the word "Norvel", whereas the others in these tests take
  // it bare.
  const change = (senhaAtual: string) =>
    call('POST', '/ava/alunos/atualizar_senha', `Norvel ${token}`, {senhaAtual, senhaNova: 'nova'});

  expect((await change('errada')).data).toEqual(['SENHA_ATUAL_INVALIDA']);
  expect((await change('norvel123')).data).toEqual(['SENHA_ALTERADA']);
  expect((await signIn('623456-6')).token).toBeUndefined();
  // Signs in with the cpf instead of the account, to show that the new password belongs to the
  // person.
  expect(await forced((await signIn('76842684650', 'nova')).token)).toEqual({});
});

test('an answered survey takes its rule away, from that student alone', async () => {
  const rules = '/main/controle-acesso-api-controller/api/usuario-regra';
  // The first student gets the rule only here, while the second has it from rules.ts. Both then
  // have one rule, and answering as the first must leave the second's in place.
  await server.control.add('123456-7', 'regras', regrasProntas.pesquisa);
  const [camila, fernando] = [await signIn('123456-7'), await signIn('553456-4')];
  expect((await call('GET', rules, camila.token)).data).toMatchObject([{regra: {cdRegra: 'QUIZ_NPS_2026'}}]);

  // The survey is linked to its rule by the code, which is the same in cdQuestionario and cdRegra.
  await call('POST', '/main/ambiente-api-controller/api/quiz-nps/', camila.token, {
    cdQuestionario: 'QUIZ_NPS_2026',
  });
  expect((await call('GET', rules, camila.token)).data).toEqual([]);
  expect((await call('GET', rules, fernando.token)).data).toHaveLength(1);
});

const EVENT = '/main/log-acesso-api-controller/api/evento/';

test('an account may have no course or several, and switches of its own', async () => {
  // Gives the number of the user's courses and the name of the course that a subject carries. For
  // an account without courses the subject has no course name, hence the undefined.
  const courses = async (cdUsuario: string) => {
    const {token} = await signIn(cdUsuario);
    const [{data: user}, {data: subject}] = await Promise.all([
      call('GET', USER, token),
      call('GET', '/main/ambiente-api-controller/api/disciplina/shortname/CALC1_51_2026', token),
    ]);
    return [(user as UserDetail).cursoList?.length, (subject as DisciplinaDetalhada).idCurso?.nmCurso];
  };
  expect(await courses('483456-4')).toEqual([2, 'Gestão em Saúde']);
  expect(await courses('493456-8')).toEqual([0, undefined]);

  // Switches the service off for one account; the other must still have it on.
  await server.control.change('123456-7', 'servicosDaConta', {BANNER: false});
  const banner = async (cdUsuario: string) => {
    const {token} = await signIn(cdUsuario);
    return call('GET', '/main/ambiente-api-controller/api/controle-servico/ativa/BANNER/APP', token);
  };
  expect((await banner('123456-7')).data).toEqual({entity: false});
  expect((await banner('223456-1')).data).toEqual({entity: true});
});

test('a page shows the form that opened it, and refuses a token that has ended', async () => {
  const open = async (token: string) => {
    // The year comes from the query and the rest from the form, and the page has to show both. A
    // URLSearchParams body makes fetch send it as a form.
    const response = await fetch(`${server.url}/files/casos/campos.html?ano=2026`, {
      method: 'POST',
      body: new URLSearchParams({aluno: '<b>123456-7</b>', token}),
    });
    return [response.status, await response.text()];
  };
  const {token} = await signIn('123456-7');
  const [, text] = await open(token);
  expect(text).toContain('<p>ano: 2026</p>');
  // Replacing "<" is enough to keep the value from becoming a tag in the text, so ">" stays as it
  // is.
  expect(text).toContain('<p>aluno: &lt;b>123456-7&lt;/b></p>');
  await server.control.expireTokens('123456-7');
  expect(await open(token)).toEqual([401, expect.stringContaining('Sessão expirada')]);
});

test("a student's usage events need a token, an applicant's don't", async () => {
  const {token} = await signIn('123456-7');
  const send = async (authorization: string, cdUsuario: string | null) =>
    (await call('POST', EVENT, authorization, {cdUsuario})).status;
  expect(await send('', '123456-7')).toBe(401);
  // A number written with dots and a hyphen needs a token, while eleven bare digits, as below, or
  // null do not.
  expect(await send('', '529.982.247-25')).toBe(401);
  expect(await send(token, '123456-7')).toBe(200);
  expect(await send('', null)).toBe(200);
  expect(await send('', '01092815945')).toBe(200);
});

describe('faults', () => {
  // The event names no account, so it is accepted without a token and any other status comes from
  // the fault.
  const send = () => call('POST', EVENT, '', {cdTela: 'HomeScreen'});
  const stored = async () => (await server.control.get<Evento[]>('', 'eventos')).length;

  test('a status spoils as many answers as it was told', async () => {
    // The fault is used up after two answers, so the third request is served as usual.
    await server.control.fault('POST /evento/', {status: 503, body: {message: 'fora do ar'}, times: 2});
    expect(await send()).toEqual({status: 503, data: {message: 'fora do ar'}});
    expect((await send()).status).toBe(503);
    expect((await send()).status).toBe(200);
  });

  test('a request whose answer gets lost was served; one that is cut off was not', async () => {
    // "lost" and "cut" look the same to the client, as both reject. Only the number of stored
    // events tells them apart: it rises to 1 with the first and stays there with the second.
    await server.control.fault(EVENT, {end: 'lost'});
    await expect(send()).rejects.toThrow();
    expect(await stored()).toBe(1);
    await server.control.fault(EVENT, {end: 'cut'});
    await expect(send()).rejects.toThrow();
    expect(await stored()).toBe(1);
  });

  test('a later request overtakes one that is held back; a reset forgets it', async () => {
    const held = async () => {
      await server.control.fault(EVENT, {hold: true});
      // The request is started but not awaited, since it gets no answer until the release.
      const [answer, before] = [send(), await stored()];
      // Waits until the held request has reached the server. Otherwise the second one could arrive
      // first and be held in its place.
      while ((await server.control.received(EVENT)).length < 1);
      expect((await send()).status).toBe(200);
      expect(await stored()).toBe(before + 1);
      // Wrapped in an object because an async function waits for a promise that it returns, and
      // this one can't settle before the caller releases or resets.
      return {answer};
    };
    const first = await held();
    await server.control.release();
    expect((await first.answer).status).toBe(200);
    // The held event is stored only after the release, as the second one.
    expect(await stored()).toBe(2);

    await server.control.reset();
    const second = await held();
    // The expectation is attached before the reset breaks the connection, so the rejection doesn't
    // go unhandled.
    await Promise.all([expect(second.answer).rejects.toThrow(), server.control.reset()]);
    expect(await stored()).toBe(0);
  });
});

test('a file that was sent in comes back from the address that the server gives, in pieces too', async () => {
  const {token} = await signIn('123456-7');
  const attachments = '/main/central-anexo-api-controller';
  const boundary = 'fronteira';
  // Holds what a careless parser would trip over: a blank line (13, 10, 13, 10), the two hyphens
  // that begin a boundary (45, 45), and 255, which isn't valid UTF-8.
  const bytes = Buffer.from([0, 13, 10, 13, 10, 255, 45, 45, 7]);
  // Put together as bytes, because a string would change the file's content. The blank line ends
  // the part's headers, and the line break before the closing boundary doesn't belong to the file.
  const body = Buffer.concat([
    Buffer.from(`--${boundary}\r\nContent-Disposition: form-data; name="file"; filename="ação.png"\r\n`),
    Buffer.from('Content-Type: image/png\r\n\r\n'),
    bytes,
    Buffer.from(`\r\n--${boundary}--\r\n`),
  ]);
  const sent = await fetch(`${server.url}${attachments}/api-conteudo/upload/arquivo-geral`, {
    method: 'POST',
    headers: {Authorization: token, 'Content-Type': `multipart/form-data; boundary=${boundary}`},
    body: new Uint8Array(body),
  });
  const {file} = await sent.json();
  expect(file).toMatchObject({extension: 'png', size: bytes.length});

  const {data} = await call(
    'GET',
    `${attachments}/api-conteudo/display/arquivo-geral/${file.name}?redirect=false`,
    token,
  );
  // With redirect=false the answer is the file's address as text, which is then fetched without a
  // token header.
  const whole = await fetch(data as string);
  expect(whole.headers.get('content-type')).toBe('image/png');
  expect(Buffer.from(await whole.arrayBuffer()).equals(bytes)).toBe(true);
  // Both ends of a range count, so 5-6 means two bytes, 255 and 45.
  const piece = await fetch(data as string, {headers: {Range: 'bytes=5-6'}});
  expect([piece.status, ...new Uint8Array(await piece.arrayBuffer())]).toEqual([206, 255, 45]);
});
