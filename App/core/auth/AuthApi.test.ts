import {startTokenServer} from '../http/tokenServer.fake';
import {session} from '../session/session';
import {AuthApi} from './AuthApi';

let server: Awaited<ReturnType<typeof startTokenServer>>;
beforeAll(async () => {
  server = await startTokenServer();
});
afterAll(() => server.close());
beforeEach(async () => {
  server.reset();
  await session.storeTokens({token: 'T1', refreshToken: 'R1'});
  server.accept('T1');
});

test('each operation has its place at the gateway', async () => {
  const api = AuthApi.create(server.url);
  const credenciais = {username: '123456-7', password: 'segredo'};
  expect(await api.createToken(credenciais)).toMatchObject({data: {token: 'C1', refreshToken: 'C1-refresh'}});
  await api.getUserDetails();
  await api.getParametros();
  await api.getPermissoes();
  expect(JSON.parse(server.received[0].body)).toEqual(credenciais);
  expect(server.lines()).toEqual([
    'POST /create',
    'GET /controle-acesso-api-controller/api/usuario/info-login',
    'GET /auth-api-controller/api/parametro/autorizacao',
    'GET /auth-api-controller/api/permissao/autorizacao',
  ]);
  expect(await session.tokens()).toEqual({token: 'T1', refreshToken: 'R1'});
});
