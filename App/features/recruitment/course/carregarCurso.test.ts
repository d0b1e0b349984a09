/*
 * Tests the loading of a course, mostly through the hook that keeps its state, with a local server
 * giving the answers. The cases cover a full load, a change of course, failures that end a load
 * and ones that don't, two loads at once, and slow answers. The last case calls carregarCurso
 * directly with a hand-made API, because it needs exact control over time.
 */
import {act, renderHook} from '@testing-library/react-native';

import {gatewayApi} from '@/api/gateway/GatewayApi';
import {localServer} from '@/testing/localServer';
import {carregarCurso} from './carregarCurso';
import {useCaptacaoInscricaoDetalheCursoCompartilhadaState} from './useCaptacaoInscricaoDetalheCursoCompartilhadaState';

const server = localServer();

/**
 * carregar reads result.current at the time of the call, so it uses the hook's latest render. act
 * waits for the whole load, so the state can be checked right after it.
 */
async function abrir() {
  const {result} = await renderHook(useCaptacaoInscricaoDetalheCursoCompartilhadaState);
  const carregar = (cdCurso: string) => act(() => result.current.buscarDados(cdCurso, 'MGA'));
  return {result, carregar};
}

// The numbers 1, 2 and 10 show that modules are sorted as numbers; sorted as text, 10 would come
// before 2.
test('a course comes with its modules in order; another one brings nothing of it along', async () => {
  const {result, carregar} = await abrir();
  expect(result.current).toMatchObject({flFetching: false, flPossuiErro: false});
  await carregar('EGRAD_ADM');
  expect(result.current).toMatchObject({
    flFetching: false,
    flPossuiErro: false,
    meuCurso: {nmCurso: 'Administração'},
    dadosCursoPolo: {percentualBolsa: 15},
    precoCursoPolo: {cdMoeda: 'R$'},
    polo: {cidade: {nmCidade: 'Maringá'}},
    dadosMatrizCurricular: [{nrSerieIdeal: 1}, {nrSerieIdeal: 2}, {nrSerieIdeal: 10}],
  });

  // Neither the offer nor the study centre is essential, so the second course must load without
  // them.
  await server.control.fault('getCursoDoPolo', {status: 500});
  await server.control.fault('getDadosPolo', {status: 500});
  await carregar('EGRAD_SEP');
  expect(result.current).toMatchObject({flPossuiErro: false, meuCurso: {nmCurso: 'Segurança Pública'}});
  const {dadosCursoPolo, polo, precoCursoPolo} = result.current;
  // All three were set by the first course. The price request didn't fail, or flPossuiErro would
  // be true; its answer just had no first entry.
  expect([dadosCursoPolo, polo, precoCursoPolo]).toEqual([undefined, undefined, undefined]);
});

// Each row has the request that goes wrong, its answer and the request that would come next. An
// empty list with status 200 fails the load as surely as a 500 does. The curriculum comes last, so
// nothing follows it.
test.each([
  ['getPainelInformacoesCurso', {status: 200, body: []}, 'getCursoDoPolo'],
  ['getPrecoCursoPolo', {status: 500}, 'getDadosPolo'],
  ['getCaptacaoMatrizCurricular', {status: 200, body: []}, undefined],
])('without %s %j the load has failed and asks for nothing more', async (pedido, falha, seguinte) => {
  await server.control.fault(pedido, falha);
  const {result, carregar} = await abrir();
  await carregar('EGRAD_ADM');
  expect(result.current).toMatchObject({flFetching: false, flPossuiErro: true});
  if (seguinte) expect(await server.control.received(seguinte)).toEqual([]);

  // Loading the same course again must clear the error left by the first try.
  await carregar('EGRAD_ADM');
  expect(result.current).toMatchObject({flPossuiErro: false, meuCurso: {cdCurso: 'EGRAD_ADM'}});
});

// Both loads start before either has an answer, and the second call is the latest. Whatever the
// first one receives afterwards must not reach the state.
test('the latest load wins', async () => {
  const {result} = await abrir();
  await act(() =>
    Promise.all([
      result.current.buscarDados('EGRAD_ADM', 'MGA'),
      result.current.buscarDados('EGRAD_NUT', 'MGA'),
    ]),
  );
  expect(result.current).toMatchObject({flFetching: false, meuCurso: {cdCurso: 'EGRAD_NUT'}});
});

// The three waits run one after another: they end at 5, 10 and 15 seconds, while the answers would
// come at 5.1, 10.1 and 15.1.
test('a course waits five seconds for each thing that it can be chosen without, and no late answer shows', async () => {
  jest.useFakeTimers();
  // The cast to never lets these small objects stand in for any response type of the API.
  const responde = (data: object) => async () => ({ok: true, status: 200, problem: null, data}) as never;
  const tarde = (data: object) => () =>
    new Promise<never>(resolve => setTimeout(() => void responde(data)().then(resolve), 5100));
  const receber = jest.fn();
  const fim = jest.fn();
  const api = {
    ...gatewayApi(),
    getPainelInformacoesCurso: responde([{nmCurso: 'Administração'}]),
    getCursoDoPolo: responde({}),
    getPrecoCursoPolo: responde([{cdMoeda: 'R$'}]),
    getDadosPolo: tarde({dsEndereco: 'Avenida Guedner'}),
    getPainelInformacoesCursoCoordenador: tarde([{nmCoordenador: 'Helena'}]),
    getPainelInformacoesCursoDepoimentos: tarde([{nmAluno: 'Ana'}]),
    getCaptacaoMatrizCurricular: responde([{nrSerieIdeal: 1}]),
  };
  // Not awaited, since the promise can't settle until the fake clock is moved on below.
  void carregarCurso(api, 'EGRAD_ADM', 'MGA', receber).then(fim);
  await jest.advanceTimersByTimeAsync(15_000);
  expect(fim).toHaveBeenCalledWith(true);
  // Moves past 15.1 seconds, so that even the last late answer has arrived before the received
  // data is checked.
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  // Merges the received parts in order, as the hook does. polo and coordenador are missing because
  // they were never passed on, while late opinions count as an empty list.
  expect(Object.assign({}, ...receber.mock.calls.flat())).toEqual({
    meuCurso: {nmCurso: 'Administração'},
    dadosCursoPolo: {},
    precoCursoPolo: {cdMoeda: 'R$'},
    depoimentos: [],
    dadosMatrizCurricular: [{nrSerieIdeal: 1}],
  });
});
