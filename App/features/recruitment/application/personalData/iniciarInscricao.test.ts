/*
 * Checks that the application starts in the app even if the question about the web form gets no
 * answer. All servers are replaced by mocks, and fake timers pass the ten seconds at once.
 */
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {gatewayTokenApi} from '@/api/gateway/GatewayTokenApi';
import {mainApi} from '@/api/main/MainApi';
import {authApi} from '@/core/auth/AuthApi';
import {iniciarInscricao} from './iniciarInscricao';

const responde = (data: object) => async () => ({ok: true, status: 200, problem: null, data}) as const;
/**
 * A promise that never settles, like a request without an answer.
 */
const cala = () => new Promise<never>(() => {});

const getControleServicoByName = jest.spyOn(mainApi(), 'getControleServicoByName');
const createToken = jest.spyOn(authApi, 'createToken');
jest.spyOn(gatewayTokenApi(), 'createToken').mockImplementation(responde({access_token: 'aberto'}));
jest.spyOn(gatewayApi(), 'postGerarToken').mockImplementation(responde({cdToken: 'rastreio'}));

// Must be in place before the call, or the limit would run on the real clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['the switch', responde({token: 'captacao'}), cala],
  ['the account that may read it', cala, responde({entity: true})],
])('the first form opens after ten seconds without %s', async (_, conta, chave) => {
  createToken.mockImplementation(conta);
  getControleServicoByName.mockImplementation(chave);
  const fim = jest.fn();
  void iniciarInscricao(() => true).then(fim);
  // At 9.9 seconds the start still waits. Another 0.2 seconds make 10.1, just past the limit.
  await jest.advanceTimersByTimeAsync(9900);
  expect(fim).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(fim).toHaveBeenCalledWith({cdToken: 'rastreio'});
});
