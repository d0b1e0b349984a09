import type {AxiosRequestConfig} from 'axios';

import {authApi} from '@/core/auth/AuthApi';
import {requestToken} from '@/core/http/tokenRenewal';
import type {ApiResponse} from '@/core/http/types';
import {candidatoCentralApi} from './candidato/CandidatoCentralApi';
import {gatewayApi} from './gateway/GatewayApi';
import {gatewayTokenApi} from './gateway/GatewayTokenApi';
import {mainApi} from './main/MainApi';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

let mockDelay = Infinity;
jest.mock('axios', () => {
  const actual = jest.requireActual('axios');
  (actual.default ?? actual).defaults.adapter = ({signal, ...config}: AxiosRequestConfig) =>
    new Promise((resolve, reject) => {
      signal?.addEventListener?.('abort', () => reject(new Error('aborted')));
      if (mockDelay !== Infinity) setTimeout(() => resolve({status: 500, headers: {}, config}), mockDelay);
    });
  return actual;
});

const main = mainApi();
let questao = 0;

const problemAfter = async (seconds: number, call: () => Promise<ApiResponse>) => {
  const ended = jest.fn();
  void call().then(ended);
  await jest.advanceTimersByTimeAsync(seconds * 1000 - 100);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  return ended.mock.calls[0]?.[0].problem;
};

test.each<[string, () => Promise<ApiResponse>]>([
  ['the token', () => authApi.createToken({username: '123456-7', password: 'segredo'})],
  ['the token of a changed password', () => requestToken('123456-7', 'segredo')],
  ["the gateway's token", () => gatewayTokenApi().createToken()],
  ['the tracking token of an applicant', () => gatewayApi().postGerarToken({cdGoogleId: ''})],
  ["a person's accounts", () => main.getDadosLoginUsuario('123456-7')],
  ['the user record', () => authApi.getUserDetails()],
  ['the access rules', () => main.getRegraAcesso()],
  ['the permissions', () => authApi.getPermissoes()],
  ['the service switches', () => main.getControleServicoByPlataforma({tpPlataforma: 'APP'})],
  ['a conversation', () => main.getConversa(1)],
  ["an applicant's coupon", () => gatewayApi().buscarCupom('BEMVINDO10')],
  ['a partial certificate', main.getDadosCertificadoParcial],
  ['an earlier one', () => main.getDadosCertificadoParcialAnterior({cdCurso: 'DIR'})],
  ['the curriculum that it names', () => main.buscaCurriculoCurso({cdCurso: 'DIR'})],
  ['whether the first fee is free', () => gatewayApi().getCampanhasAtivas()],
  ["an applicant's steps", () => candidatoCentralApi().getDadosVestibular(880201, 'VEST2026')],
  ['the text of a question', () => main.getEnunciadoQuestao(1, questao++)],
  ["a class's attendance", () => gatewayApi().getDisciplinasMatriculadas('123456-7')],
])('%s: given up after 20 seconds of silence, then after 60, until it is quick again', async (_, call) => {
  for (const [delay, seconds, problem] of [
    [Infinity, 20, 'TIMEOUT_ERROR'],
    [Infinity, 60, 'TIMEOUT_ERROR'],
    [5_000, 5, 'SERVER_ERROR'],
    [Infinity, 20, 'TIMEOUT_ERROR'],
    [5_000, 5, 'SERVER_ERROR'],
  ] as const) {
    mockDelay = delay;
    expect(await problemAfter(seconds, call)).toBe(problem);
  }
});

test('a server whose every answer takes 25 seconds is given up once, not once for each kind of request', async () => {
  const signIn = () => authApi.createToken({username: '123456-7', password: 'segredo'});
  mockDelay = 25_000;
  expect(await problemAfter(20, signIn)).toBe('TIMEOUT_ERROR');
  expect(await problemAfter(25, signIn)).toBe('SERVER_ERROR');
  expect(await problemAfter(25, authApi.getUserDetails)).toBe('SERVER_ERROR');
});
