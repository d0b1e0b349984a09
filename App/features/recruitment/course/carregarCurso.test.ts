import {act, renderHook} from '@testing-library/react-native';

import {localServer} from '../../../testing/localServer';
import {useCaptacaoInscricaoDetalheCursoCompartilhadaState} from './useCaptacaoInscricaoDetalheCursoCompartilhadaState';

const server = localServer();

async function abrir() {
  const {result} = await renderHook(useCaptacaoInscricaoDetalheCursoCompartilhadaState);
  const carregar = (cdCurso: string) => act(() => result.current.buscarDados(cdCurso, 'MGA'));
  return {result, carregar};
}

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

  await server.control.fault('getCursoDoPolo', {status: 500});
  await server.control.fault('getDadosPolo', {status: 500});
  await carregar('EGRAD_SEP');
  expect(result.current).toMatchObject({flPossuiErro: false, meuCurso: {nmCurso: 'Segurança Pública'}});
  const {dadosCursoPolo, polo, precoCursoPolo} = result.current;
  expect([dadosCursoPolo, polo, precoCursoPolo]).toEqual([undefined, undefined, undefined]);
});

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

  await carregar('EGRAD_ADM');
  expect(result.current).toMatchObject({flPossuiErro: false, meuCurso: {cdCurso: 'EGRAD_ADM'}});
});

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
