/*
 * Checks the lists, cards and the master and detail view through what a user sees and presses.
 * `show` renders an element within the app's providers, and `carga` builds the load state that a
 * list or screen is given. The load functions are mocks, so the tests count the requests instead
 * of making them.
 */
import {act, fireEvent, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import {backButton} from '@/core/platform/back/backButton';
import {LoadedContent} from '../screens/LoadedContent';
import type {LoadState} from '../screens/LoadState';
import {SharedContainerListagemComponent} from './SharedContainerListagemComponent';
import {SharedList} from './SharedList';
import {SharedMestreDetalheComponent, type SharedMestreDetalheHandle} from './SharedMestreDetalheComponent';

const show = (element: React.ReactElement) => render(element, {wrapper: AppProviders});
const user = userEvent.setup();

/**
 * Describes a finished load unless `estado` says otherwise. Each call makes a new `fetch` mock, so
 * no calls carry over from another load.
 */
const carga = (data?: string[], estado: Partial<LoadState<string[]>> = {}): LoadState<string[]> => ({
  data,
  flFetching: false,
  hasFailed: false,
  fetch: jest.fn(async () => {}),
  ...estado,
});

// Each row holds a name, a load state and the texts that must appear. The texts stand in the order
// of the list in the test body, because the filter there keeps that order.
test.each([
  ['loads', carga(undefined, {flFetching: true}), 'Carregando'],
  ['is empty', carga([]), 'Nenhuma nota lançada'],
  ['failed', carga(undefined, {hasFailed: true}), 'Não foi possível carregar as notas'],
  [
    'failed for a reason',
    carga(undefined, {hasFailed: true, failureText: 'Curso trancado'}),
    'Curso trancado',
  ],
  ['loads again', carga(['8,5'], {flFetching: true}), '8,5'],
  ['failed to load again', carga(['8,5'], {hasFailed: true}), 'Não foi possível carregar as notas', '8,5'],
])('what %s says so, in a list and in a screen', async (_, notas, ...esperados) => {
  const aspecto = {
    load: notas,
    empty: 'Nenhuma nota lançada',
    defaultFailureText: 'Não foi possível carregar as notas',
  };
  const linha = (nota: string) => <Text key={nota}>{nota}</Text>;
  // The same state goes through the list and the plain screen, which must agree on what they show.
  for (const element of [
    <SharedList key="lista" {...aspecto} renderRow={linha} />,
    <LoadedContent key="tela" {...aspecto}>
      {lista => lista.map(linha)}
    </LoadedContent>,
  ]) {
    await show(element);
    // Looks for every possible text, so one that appears without being expected fails the test
    // too. The spinner has no text and is found by its label.
    const vistos = [
      'Carregando',
      'Nenhuma nota lançada',
      'Não foi possível carregar as notas',
      'Curso trancado',
      '8,5',
    ].filter(texto => screen.queryByText(texto) ?? screen.queryByLabelText(texto));
    expect(vistos).toEqual(esperados);
    // Clears the list before the screen is rendered in the next turn.
    await screen.unmount();
  }
});

test('a failed list can be tried again; a filter without a match is no failure', async () => {
  const notas = carga(undefined, {hasFailed: true});
  await show(<SharedList load={notas} renderRow={() => null} />);
  // The load has no data, so this button comes from the list's empty area and not from its header.
  await user.press(screen.getByText('Recarregar'));
  expect(notas.fetch).toHaveBeenCalledTimes(1);

  // The data has arrived but `rows` leaves none of it, so the empty text must appear.
  await show(<SharedList load={carga(['8,5'])} rows={[]} empty="Nenhuma nota" renderRow={() => null} />);
  expect(screen.getByText('Nenhuma nota')).toBeOnTheScreen();
});

test('a next page that failed says so under the rows, and is asked for again by its button alone', async () => {
  // The rows themselves loaded well; only the next page failed.
  const notas = carga(['8,5'], {
    hasFetchMoreFailed: true,
    failureText: 'Sem resposta',
    fetchMore: jest.fn(async () => {}),
  });
  await show(<SharedList load={notas} renderRow={nota => <Text>{nota}</Text>} />);
  // The event climbs from the text to the list, which handles it in `onEndReached`. After a
  // failure that must not call `fetchMore`.
  await fireEvent(screen.getByText('8,5'), 'endReached');
  expect(notas.fetchMore).not.toHaveBeenCalled();
  expect(screen.getByText('Sem resposta')).toBeOnTheScreen();
  await user.press(screen.getByText('Recarregar'));
  expect(notas.fetchMore).toHaveBeenCalledTimes(1);
  // The footer's button must ask for the missing page without loading the first rows again.
  expect(notas.fetch).not.toHaveBeenCalled();
});

// Both cards share one mock, so a single call proves that the press on the second one did nothing.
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

// Goes back once by the row and once by the phone's button. `onVoltar` calls `exibirMestre`, as
// the component requires.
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
  // The name given here must win over "Padrão" from `propsComponenteDetalhe`.
  await act(() => ref.current?.exibirDetalhe({nome: 'Cálculo I'}));
  expect(screen.getByText('Cálculo I')).toBeOnTheScreen();
  expect(screen.queryByText('Lista')).toBeNull();

  await user.press(screen.getByText('Voltar'));
  expect(await screen.findByText('Lista')).toBeOnTheScreen();
  expect(screen.queryByText('Cálculo I')).toBeNull();

  // Opened without data this time, so the detail falls back on the parent's properties.
  await act(() => ref.current?.exibirDetalhe());
  // True means that the back row took the press.
  expect(await act(() => backButton.press())).toBe(true);
  expect(screen.getByText('Lista')).toBeOnTheScreen();
  // With the master back, the row and its hold are gone, so nobody takes the press.
  expect(backButton.press()).toBe(false);
});
