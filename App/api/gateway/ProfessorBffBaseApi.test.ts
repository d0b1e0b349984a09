import '../../../jest.http';

import {startTokenServer} from '@/core/http/tokenServer.fake';
import {keyValue} from '@/core/platform/storage/keyValue';
import {contaProfessor} from './contaProfessor';
import {GatewayApi} from './GatewayApi';
import {ProfessorBffBaseApi} from './ProfessorBffBaseApi';

const SIGN_IN = '/approfessor-bff-frequency-student-api/auth';

let server: Awaited<ReturnType<typeof startTokenServer>>;
beforeAll(async () => {
  server = await startTokenServer();
});
afterAll(() => server.close());
beforeEach(() => server.reset());

const client = () => GatewayApi.create(ProfessorBffBaseApi, server.url);

test.each([
  ['without a token', '', undefined],
  ['with an expired one', 'old', 'Bearer old'],
])('a request %s is sent again after a sign-in, whose token is kept', async (_, stored, first) => {
  await keyValue.set('msProfessorToken', stored);
  server.accept('new');
  server.answer(SIGN_IN, [200, {token: 'new'}]);
  expect((await client().getEvolucaoEstagio(undefined, '1', 2)).ok).toBe(true);
  expect(server.received.map(({headers}) => headers.authorization)).toEqual([first, undefined, 'Bearer new']);
  expect(JSON.parse(server.received[1].body)).toEqual(contaProfessor);
  expect(await keyValue.get('msProfessorToken')).toBe('new');
});

test('a sign-in may take as long as that of a student', async () => {
  await keyValue.set('msProfessorToken', 'old');
  server.accept('new');
  server.answer(SIGN_IN, [200, {token: 'new'}]);
  const release = server.hold(SIGN_IN);
  jest.useFakeTimers({doNotFake: ['setImmediate', 'nextTick']});
  const call = client().getEvolucaoEstagio(undefined, '1', 2);
  while (server.received.length < 2) await new Promise(resolve => setImmediate(resolve));
  jest.advanceTimersByTime(19_000);
  jest.useRealTimers();
  release();
  expect(await call).toMatchObject({ok: true});
});

test('a refused sign-in is an answer like any other', async () => {
  server.answer(SIGN_IN, [401]);
  expect((await client().postProfessorAuth(contaProfessor)).status).toBe(401);
  expect(server.received).toHaveLength(1);
});
