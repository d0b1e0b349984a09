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

jest.mock('axios', () => {
  const actual = jest.requireActual('axios');
  (actual.default ?? actual).defaults.adapter = ({signal}: AxiosRequestConfig) =>
    new Promise((_, reject) => signal?.addEventListener?.('abort', () => reject(new Error('aborted'))));
  return actual;
});

const main = mainApi();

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
])('%s: given up after twenty seconds of silence, not sooner', async (_, call) => {
  const ended = jest.fn();
  void call().then(ended);
  await jest.advanceTimersByTimeAsync(19_900);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(ended).toHaveBeenCalledWith(expect.objectContaining({ok: false, problem: 'TIMEOUT_ERROR'}));
});
