/*
 * Sends the service's requests to a local HTTP server and compares what arrives: method and
 * address, credential and body. A request may carry the token stored on the phone, a newly fetched
 * one, a fixed one for the exam, or none. The tokens are set again before each test, so that none
 * depends on what another has fetched.
 */
import '../../../../jest.http';

import {startTokenServer} from '@/core/http/tokenServer.fake';
import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';
import {criarCaptacaoService} from './useCaptacaoService';

const service = criarCaptacaoService();
const TOKEN = '/ms/auth-server/oauth/token';
const captacao = '/ms/central-captacao-standalone-api';
const exame = '/integracao/vestibular-diagnostico';

let server: Awaited<ReturnType<typeof startTokenServer>>;
beforeAll(async () => {
  server = await startTokenServer();
  // The port is known only after the server has started, so it can't be set at the top.
  globalThis.localServerPort = new URL(server.url).port;
});
// M1 is stored while the token address hands out M2. The credential of a request thus shows
// whether a new token was fetched before it.
beforeEach(async () => {
  server.reset();
  await session.storeTokens({token: 'T1'});
  await keyValue.set('msToken', 'M1');
  ['M1', 'M2', 'bG9jYWw.bG9jYWw.bG9jYWw'].forEach(server.accept);
  server.answer(TOKEN, [200, {access_token: 'M2', refresh_token: 'R2'}]);
});
afterAll(() => server.close());

const GUARDADO = 'Bearer M1';
const NOVO = 'Bearer M2';
const FIXO = 'Bearer bG9jYWw.bG9jYWw.bG9jYWw';
const SEM = undefined;

// A row holds the request line, the call, the expected credential and, if there is one, the body.
// The row for the payment methods passes no region and so covers the default, `regiao=2`.
test.each<[line: string, () => Promise<unknown>, credential: string | undefined, body?: unknown]>([
  [
    `POST ${captacao}/central-captacao/lista-concurso-lyceum`,
    () => service.buscarInscricoes('529.982.247-25'),
    GUARDADO,
    {cdCpf: '529.982.247-25'},
  ],
  [`DELETE ${captacao}/central-captacao/candidato/7`, () => service.cancelarInscricao(7), GUARDADO],
  [
    `POST ${captacao}/candidato/gerarToken`,
    () => service.gerarToken(),
    NOVO,
    {cdGoogleId: 'BC8.9.0701303643.0117560515'},
  ],
  [`PUT ${captacao}/candidato/tok/forma-pagamento/3`, () => service.putGerarBoleto('tok', 3), NOVO],
  [
    `GET ${captacao}/parametros-campanha-central/list?flAtivo=true&flAtivoApp=true`,
    () => service.buscarCampanhasAtivas(),
    NOVO,
  ],
  [
    'GET /candidato/v1/ead/central/candidato/concursolyceum/formaspgto/?curso=EGRAD_ADM&concurso=V26&regiao=2',
    () => service.buscarFormasPagamento('EGRAD_ADM', 'V26'),
    SEM,
  ],
  [
    'GET /candidato/v1/ead/central/candidato/trote-do-bem/?concurso=V26&candidato=7',
    () => service.buscarDadosTroteDoBem(7, 'V26'),
    SEM,
  ],
  [`GET ${exame}/questoes/7/V26`, () => service.listarQuestoesVestibular(7, 'V26'), FIXO],
  [`GET ${exame}/alternativas/11`, () => service.listarAlternativasVestibular(11), FIXO],
  [
    `POST ${exame}/resposta/7/V26`,
    () => service.responderQuestao(7, 'V26', {idQuestao: 11, idAlternativa: 2}),
    FIXO,
    {idQuestao: 11, idAlternativa: 2},
  ],
  [`GET ${exame}/resultado/7/V26`, () => service.listarResultadoVestibular(7, 'V26'), FIXO],
  [
    `POST ${exame}`,
    () => service.criarQuestionario({candidato: 7, concurso: 'V26'}),
    FIXO,
    {candidato: 7, concurso: 'V26'},
  ],
  [`DELETE ${exame}/7/V26`, () => service.removerProvaAnterior(7, 'V26'), FIXO],
])('%s', async (line, operation, credential, body = undefined) => {
  await operation();
  // Token requests are taken out, so that a row describes only the operation's own request.
  const pedidos = server.received.filter(pedido => !pedido.line.includes(TOKEN));
  expect(pedidos.map(pedido => [pedido.line, pedido.headers.authorization, pedido.body])).toEqual([
    [line, credential, body ? JSON.stringify(body) : ''],
  ]);
  // One additional request is allowed where a new token is expected. The other operations must not
  // ask for a token at all.
  expect(server.received.length - pedidos.length).toBe(credential === NOVO ? 1 : 0);
});

test('a refused client token holds no request up', async () => {
  // The token request fails with 500 and is the first that the server receives. The operation
  // follows as the second, at index 1, with the stored M1.
  server.answer(TOKEN, [500]);
  expect(await service.gerarToken()).toMatchObject({ok: true});
  expect(server.received[1].headers.authorization).toBe(GUARDADO);
});

test('documents go out without a token, and only an accepted upload resolves', async () => {
  const form = new FormData();
  form.append('Token', 'abc');
  // The answers are used in turn: the first upload is accepted, the second one fails.
  server.answer('/sistemas-ead/portal/api/index.php', [200, {message: 'Recebido'}], [500]);
  expect(await service.enviarDocumentos(form)).toMatchObject({status: 200, data: {message: 'Recebido'}});
  await expect(service.enviarDocumentos(form)).rejects.toThrow();
  expect(server.received[0]).toMatchObject({line: 'POST /sistemas-ead/portal/api/index.php'});
  expect(server.received[0].headers.authorization).toBeUndefined();
  // Only the beginning is compared, because a multipart content type also carries a boundary that
  // varies.
  expect(server.received[0].headers['content-type']).toMatch(/^multipart\/form-data/);
});
