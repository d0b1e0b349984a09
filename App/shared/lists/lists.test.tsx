import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '../../AppProviders';
import {backButton} from '../../core/platform/back/backButton';
import type {Carga} from '../screens/Carga';
import {Conteudo} from '../screens/Conteudo';
import {SharedContainerListagemComponent} from './SharedContainerListagemComponent';
import {SharedLista} from './SharedLista';
import {SharedMestreDetalheComponent, type SharedMestreDetalheHandle} from './SharedMestreDetalheComponent';

const show = (element: React.ReactElement) => render(element, {wrapper: AppProviders});
const user = userEvent.setup();

const carga = (data?: string[], estado: Partial<Carga<string[]>> = {}): Carga<string[]> => ({
  data,
  flFetching: false,
  flFalhou: false,
  fetch: jest.fn(async () => {}),
  ...estado,
});

test.each([
  ['loads', carga(undefined, {flFetching: true}), 'Carregando'],
  ['is empty', carga([]), 'Nenhuma nota lançada'],
  ['failed', carga(undefined, {flFalhou: true}), 'Não foi possível carregar as notas'],
  ['failed for a reason', carga(undefined, {flFalhou: true, dsFalha: 'Curso trancado'}), 'Curso trancado'],
  ['loads again', carga(['8,5'], {flFetching: true}), '8,5'],
  ['failed to load again', carga(['8,5'], {flFalhou: true}), 'Não foi possível carregar as notas', '8,5'],
])('what %s says so, in a list and in a screen', async (_, notas, ...esperados) => {
  const aspecto = {
    carga: notas,
    vazio: 'Nenhuma nota lançada',
    textoFalha: 'Não foi possível carregar as notas',
  };
  const linha = (nota: string) => <Text key={nota}>{nota}</Text>;
  for (const element of [
    <SharedLista key="lista" {...aspecto} linha={linha} />,
    <Conteudo key="tela" {...aspecto}>
      {lista => lista.map(linha)}
    </Conteudo>,
  ]) {
    await show(element);
    const vistos = [
      'Carregando',
      'Nenhuma nota lançada',
      'Não foi possível carregar as notas',
      'Curso trancado',
      '8,5',
    ].filter(texto => screen.queryByText(texto) ?? screen.queryByLabelText(texto));
    expect(vistos).toEqual(esperados);
    await screen.unmount();
  }
});

test('a failed list can be tried again; a filter without a match is no failure', async () => {
  const notas = carga(undefined, {flFalhou: true});
  await show(<SharedLista carga={notas} linha={() => null} />);
  await user.press(screen.getByText('Recarregar'));
  expect(notas.fetch).toHaveBeenCalledTimes(1);

  await show(<SharedLista carga={carga(['8,5'])} dados={[]} vazio="Nenhuma nota" linha={() => null} />);
  expect(screen.getByText('Nenhuma nota')).toBeOnTheScreen();
});

test('a next page that failed says so under the rows, and is asked for again by its button alone', async () => {
  const notas = carga(['8,5'], {
    flFalhouMais: true,
    dsFalha: 'Sem resposta',
    fetchMais: jest.fn(async () => {}),
  });
  await show(<SharedLista carga={notas} linha={nota => <Text>{nota}</Text>} />);
  await fireEvent(screen.getByText('8,5'), 'endReached');
  expect(notas.fetchMais).not.toHaveBeenCalled();
  expect(screen.getByText('Sem resposta')).toBeOnTheScreen();
  await user.press(screen.getByText('Recarregar'));
  expect(notas.fetchMais).toHaveBeenCalledTimes(1);
  expect(notas.fetch).not.toHaveBeenCalled();
});

test('a card answers a touch unless it is told not to', async () => {
  const onPress = jest.fn();
  await show(
    <>
      <SharedContainerListagemComponent onPress={onPress}>
        <Text>Sim</Text>
      </SharedContainerListagemComponent>
      <SharedContainerListagemComponent onPress={onPress} flTouchable={false}>
        <Text>Não</Text>
      </SharedContainerListagemComponent>
    </>,
  );
  await user.press(screen.getByText('Sim'));
  await user.press(screen.getByText('Não'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test("the detail takes the place of the master until its row or the phone's button leads back", async () => {
  const ref = createRef<SharedMestreDetalheHandle<{nome: string}>>();
  await show(
    <SharedMestreDetalheComponent
      ref={ref}
      componenteDetalhe={({nome}: {nome: string}) => <Text>{nome}</Text>}
      propsComponenteDetalhe={{nome: 'Padrão', onVoltar: () => ref.current?.exibirMestre()}}>
      <Text>Lista</Text>
    </SharedMestreDetalheComponent>,
  );
  await act(() => ref.current?.exibirDetalhe({nome: 'Cálculo I'}));
  expect(screen.getByText('Cálculo I')).toBeOnTheScreen();
  expect(screen.queryByText('Lista')).toBeNull();

  await user.press(screen.getByText('Voltar'));
  expect(await screen.findByText('Lista')).toBeOnTheScreen();
  expect(screen.queryByText('Cálculo I')).toBeNull();

  await act(() => ref.current?.exibirDetalhe());
  expect(await act(() => backButton.press())).toBe(true);
  expect(screen.getByText('Lista')).toBeOnTheScreen();
  expect(backButton.press()).toBe(false);
});
