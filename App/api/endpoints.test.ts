/*
 * Calls the methods of the API clients against a local HTTP server and compares what arrives with
 * the endpoint table. For each table entry, `argumentsOf` builds the arguments, while `expected`
 * and `received` bring the table and the real request into the same form. A second table of calls
 * covers defaults, left-out values and encoding, which the endpoint table can't express. The tests
 * share one server and its list of received requests, so each empties that list before it calls.
 */
import '../../jest.http';

import {type ReceivedRequest, startTokenServer} from '@/core/http/tokenServer.fake';
import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';
import {type Endpoint, endpoints} from '../../local-server/endpoints';
import {avaApi} from './ava/AvaApi';
import {candidatoCentralApi} from './candidato/CandidatoCentralApi';
import {acordoOnlineApi} from './ead/AcordoOnlineApi';
import {BODY, calls, takesRecord} from './endpoints.cases';
import {gatewayApi} from './gateway/GatewayApi';
import {gatewayTokenApi} from './gateway/GatewayTokenApi';
import {kestraboniFinanceiroApi} from './kestraboni/KestraboniFinanceiroApi';
import {lyceumFinanceiroApi} from './lyceum/LyceumFinanceiroApi';
import {mainApi} from './main/MainApi';
import {vestibularDiagnosticoApi} from './vestibular/VestibularDiagnosticoApi';

/**
 * Drops the methods' real signatures, because the arguments are put together at run time.
 */
type Methods = Record<string, (...values: unknown[]) => Promise<unknown>>;

/**
 * The base path and the Authorization expected for each client. T1, M1 and K1 are the tokens that
 * `beforeAll` stores, so the two places must change together; undefined means that the header must
 * be absent.
 */
const backEnds = {
  MainApi: ['/main', 'T1'],
  AvaApi: ['/ava', 'Norvel T1'],
  GatewayApi: ['/ms', 'Bearer M1'],
  KestraboniFinanceiroApi: ['/kestraboni', 'Bearer K1'],
  LyceumFinanceiroApi: ['/lyceum', 'Basic bm9ydmVsOnNvLW5vLWxvY2FsLTE='],
  AcordoOnlineApi: ['/ead', 'Norvel T1'],
  CandidatoCentralApi: ['/candidato', undefined],
  VestibularDiagnosticoApi: ['/integracao', 'Bearer bG9jYWw.bG9jYWw.bG9jYWw'],
  GatewayTokenApi: ['/ms', `Basic ${btoa('NORVEL_LOCAL:segredolocal')}`],
} as const;

let server: Awaited<ReturnType<typeof startTokenServer>>;
// The port and the tokens must be in place before the first request, as the clients get their
// addresses and Authorization from them.
beforeAll(async () => {
  server = await startTokenServer();
  globalThis.localServerPort = new URL(server.url).port;
  await session.storeTokens({token: 'T1'});
  await keyValue.set('msToken', 'M1');
  await keyValue.set('jwt_token_lormi', 'K1');
  server.accept('T1');
  server.accept('M1');
});
afterAll(() => server.close());

/**
 * Only JSON endpoints with POST or PUT get `BODY`; `bodyOf` treats forms and uploads separately,
 * and expects nothing for the rest.
 */
const hasBody = ({verb, kind}: Endpoint) => kind === 'json' && (verb === 'POST' || verb === 'PUT');

/**
 * For "/x/{id}?ano={ano}&tipo=A" the names are `id` and `ano`, so a method with separate
 * parameters gets 'id', 'ano'. One in `takesRecord` gets `{id: 'id', ano: 'ano', tipo: 'A'}`.
 * `BODY` follows as the last argument if the endpoint has a JSON body.
 */
function argumentsOf(endpoint: Endpoint): unknown[] {
  const {client, method, path, kind} = endpoint;
  // An entry in `calls` wins over everything derived below, even for an upload.
  if (calls[method]) return calls[method].with;
  if (kind === 'multipart') {
    const fields = new FormData();
    fields.append('file', new Blob(['conteúdo']), 'foto.png');
    return [{fields}];
  }
  // Each value is the name of its place in the path, so that the test sees a value in the wrong place.
  const names = [...path.matchAll(/\{(\w+)\}/g)].map(([, name]) => name);
  // A caller that passes a record puts the fixed values of the query into it, too.
  const fixed = [...path.matchAll(/[?&](\w+)=(\w+)/g)].map(([, name, value]) => [name, value]);
  // The second pattern skips "ano={ano}", since a brace is no word character, so `fixed` holds
  // only literal values.
  const record = Object.fromEntries([...names.map(name => [name, name]), ...fixed]);
  return [
    ...(takesRecord.has(method) || takesRecord.has(`${client}.${method}`) ? [record] : names),
    ...(hasBody(endpoint) ? [BODY] : []),
  ];
}

/**
 * Gives the content type and the body text, in the order `received` uses. The boundary of an
 * upload changes from request to request, so uploads are matched by pattern and the others by
 * exact text.
 */
function bodyOf(endpoint: Endpoint): unknown[] {
  if (hasBody(endpoint)) return ['application/json', JSON.stringify(calls[endpoint.method]?.body ?? BODY)];
  if (endpoint.kind === 'form') return ['application/x-www-form-urlencoded', 'grant_type=client_credentials'];
  if (endpoint.kind !== 'multipart') return ['', ''];
  return [
    expect.stringMatching(/^multipart\/form-data; boundary=./),
    expect.stringContaining('name="file"; filename="foto.png"'),
  ];
}

/**
 * Removing braces and brackets turns "{id}" into "id", the very value that `argumentsOf` passes,
 * so a value in the wrong place changes the address. A `path` from `calls` is used as it stands.
 */
function expected(endpoint: Endpoint) {
  const {client, method, verb, kind, path} = endpoint;
  const [base, token] = backEnds[client];
  const address = calls[method]?.path ?? path.replace(/[{}[\]]/g, '');
  return {
    method,
    verb,
    address: sorted(base + address + (kind === 'file' ? '?redirect=false' : '')),
    token: path.includes('approfessor') ? calls[method]?.token : token,
    asksForFile: kind === 'file' || method === 'getArquivo',
    body: bodyOf(endpoint),
  };
}

/**
 * Makes the order of the query irrelevant: "/a?c=2&b=1" becomes "/a b=1 c=2", and "/a" stays "/a".
 * The part before the first space is the bare path, which the first test uses to set the server's
 * answer.
 */
function sorted(address: string): string {
  const [path, query = ''] = address.split('?');
  return [path, ...query.split('&').sort()].join(' ').trim();
}

/**
 * Without a body both entries are empty, whatever content type the request names, to match
 * `bodyOf`.
 */
function received(method: string, {line, headers, body}: ReceivedRequest) {
  const [verb, address] = line.split(' ');
  return {
    method,
    verb,
    address: sorted(address),
    token: headers.authorization,
    asksForFile: headers.accept === 'application/octet-stream',
    body: [body && headers['content-type'], body],
  };
}

// The requests are compared in one go at the end, so a failure shows all the differences together,
// each with its method's name.
test('every method sends the request of the table, with each value in its place', async () => {
  const clients = {
    MainApi: mainApi(),
    AvaApi: avaApi(),
    GatewayApi: gatewayApi(),
    GatewayTokenApi: gatewayTokenApi(),
    KestraboniFinanceiroApi: kestraboniFinanceiroApi(),
    LyceumFinanceiroApi: lyceumFinanceiroApi(),
    AcordoOnlineApi: acordoOnlineApi(),
    CandidatoCentralApi: candidatoCentralApi(),
    VestibularDiagnosticoApi: vestibularDiagnosticoApi(),
  } as unknown as Record<Endpoint['client'], Methods>;
  const sent: unknown[] = [];
  for (const endpoint of endpoints) {
    const {client, method} = endpoint;
    // Leaves only this method's requests for the line that collects them.
    server.received.length = 0;
    server.answer(expected(endpoint).address.split(' ')[0], [200, {}]);
    await clients[client][method](...argumentsOf(endpoint));
    // Adds everything that arrived, so a method that sends nothing, or sends twice, also breaks
    // the comparison.
    sent.push(...server.received.map(request => received(method, request)));
  }
  expect(sent).toEqual(endpoints.map(expected));
});

// M1 is in storage at this point, but a null token must not make the client fall back on it.
test('attendance without a token goes out without Authorization', async () => {
  server.received.length = 0;
  await gatewayApi().postRegistraFrequenciaAluno({} as never, null);
  expect(server.received.map(({headers}) => headers.authorization)).toEqual([undefined]);
});

/**
 * With the base "/ms", unlike the constant in the cases, because these addresses are compared with
 * whole request lines.
 */
const captacao = '/ms/central-captacao-standalone-api';
const ensino = '/main/objeto-ensino-api-controller/api';
const conteudo = '/main/central-anexo-api-controller/api-conteudo/display';
/**
 * Functions, because the table below is built before `beforeAll` has set the port.
 */
const main = () => mainApi();
const gateway = () => gatewayApi();

// Each row has a title, a call and the GET addresses that must arrive. Here the order of the query
// counts, since nothing is sorted. An empty list means that the call must fail without sending
// anything, as for '..', whereas '../pais' goes out as "..%2Fpais".
test.each<[string, () => Promise<{ok: boolean}>, string[]]>([
  [
    'read conversations too',
    () =>
      main().listarMensagens({
        mediador: false,
        startIndex: 0,
        pageOffset: 7,
        aba: 'ATIVA',
        novasPrimeiro: true,
      }),
    [
      '/main/atendimento-api-controller/api/atendimento?mediador=false&startIndex=0&pageOffset=7&aba=ATIVA&novasPrimeiro=true',
    ],
  ],
  [
    'a voucher of no kind',
    () => main().findCpaVouchersDisciplina('BIO', '123'),
    ['/main/cpa-api-controller/api/voucher/disciplina/BIO/123'],
  ],
  ['no week', () => main().getMaterialDeEstudo({cdShortname: 'BIO'}), [`${ensino}/material-estudo/BIO`]],
  [
    'an empty week',
    () => main().getMaterialDeEstudo({cdShortname: 'BIO', semana: ''}),
    [`${ensino}/material-estudo/BIO`],
  ],
  [
    'a week that ends in "/"',
    () => main().getMaterialDeEstudo({cdShortname: 'BIO', semana: 'S1/'}),
    [`${ensino}/material-estudo/BIO`],
  ],
  [
    'a forum list without a label',
    () => main().getForumList({cdShortname: 'BIO', legenda: '', page: 1, offSet: 500, categorias: 'FORUM'}),
    ['/main/forum-api-controller/api/aluno/forum/disciplina/BIO/?page=1&offset=500&categorias=FORUM'],
  ],
  [
    'a picture of the default area',
    () => main().getArquivo('abc'),
    [`${conteudo}/arquivo-banner-app/abc?redirect=false`],
  ],
  [
    'a stored file of the default area',
    () => main().getConteudoUrl({cdHash: 'abc', cdExtensao: 'png'}),
    [`${conteudo}/arquivo-geral/abc.png?redirect=false`],
  ],
  [
    'a document name is encoded once',
    () => main().getHistoricoDocumentosAssinatura(2, 5, 'Histórico & ata'),
    [
      '/main/lyceum-api-controller/api/aluno-documento/historico/paginado?offset=5&page=2&documento=Hist%C3%B3rico%20%26%20ata',
    ],
  ],
  [
    'a course search without filters',
    () => gateway().filtrarPorNichos(),
    [`${captacao}/v2/curso/list/clean/custom?&flAtivo=true`],
  ],
  [
    'areas of the default teaching unit',
    () => gateway().getNichosConformeUnidadeEnsino(),
    [`${captacao}/nicho/unidade-ensino/EAD_GRAD`],
  ],
  ['a value stays in its place', () => gateway().buscarCupom('../pais'), [`${captacao}/cupom/..%2Fpais`]],
  ['a value that leads out of its folder is not sent', () => gateway().buscarCupom('..'), []],
])('%s', async (_, call, addresses) => {
  server.received.length = 0;
  for (const address of addresses) server.answer(address.split('?')[0], [200]);
  // Ties success to the list: a call with addresses must succeed, one without must not.
  expect((await call()).ok).toBe(addresses.length > 0);
  expect(server.lines()).toEqual(addresses.map(address => `GET ${address}`));
});
