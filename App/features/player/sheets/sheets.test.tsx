/*
 * Tests the player's sheets by pressing what a user would press, found by role and name, while
 * time passes on fake timers. `openOptions` renders the options beneath a speed provider, next to
 * `Rate`, which puts the speed in force on the screen for the assertions. The reasons for a
 * dislike are rendered without a sheet around them, with mocks as callbacks.
 */
import {act, render, screen, userEvent} from '@testing-library/react-native';
import {createRef} from 'react';
import {Text} from 'react-native';

import {AppProviders} from '@/AppProviders';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {MotivosNaoCurtirComponent} from './MotivosNaoCurtirComponent';
import {OpcoesPlayerBottomSheetComponent} from './OpcoesPlayerBottomSheetComponent';
import {useVelocidadePlayerContext, VelocidadePlayerProvider} from './VelocidadePlayerContext';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The delays within a press run on the fake clock, so user events are told how to advance it.
 */
const press = (name: string, role: 'button' | 'radio' = 'button') =>
  userEvent.setup({advanceTimers: jest.advanceTimersByTime}).press(screen.getByRole(role, {name}));
/**
 * Inside `act`, so that state changed by a timer is rendered before the next assertion.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const Rate = () => <Text testID="rate">{useVelocidadePlayerContext().velocidadePlayer.value}</Text>;

async function openOptions() {
  const opcoes = createRef<BottomSheetRef>();
  await render(
    <VelocidadePlayerProvider>
      <Rate />
      <OpcoesPlayerBottomSheetComponent ref={opcoes} />
    </VelocidadePlayerProvider>,
    {wrapper: AppProviders},
  );
  await act(() => opcoes.current?.open());
  return opcoes;
}

test('a chosen speed holds at once, and the options stay open beneath the speeds', async () => {
  await openOptions();
  await press('Velocidade • Normal');
  // The speeds open one second after the tap, as `ESPERA_MS` says.
  await pass(1000);
  expect(screen.getAllByRole('radio')).toHaveLength(8);
  expect(screen.getAllByRole('radio', {checked: true})).toHaveLength(1);

  await press('1.5x', 'radio');
  await pass(300);
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
  expect(screen.getByTestId('rate')).toHaveTextContent('1.5');

  await press('Velocidade • 1.5x');
  await pass(1000);
  // Cancelling must keep the speed, so the row still reads 1.5x afterwards.
  await press('Cancelar');
  await pass(300);
  expect(screen.getByRole('button', {name: 'Velocidade • 1.5x'})).toBeOnTheScreen();
});

test('no speeds come up once the options have been closed', async () => {
  const opcoes = await openOptions();
  await press('Velocidade • Normal');
  // Closed before the second is over, so the opening that is still pending must come to nothing.
  await act(() => opcoes.current?.close());
  await pass(1000);
  expect(screen.queryAllByRole('radio')).toHaveLength(0);
});

test('the reason of a dislike is sent once there is one', async () => {
  const onFechar = jest.fn();
  const onCancelar = jest.fn();
  await render(<MotivosNaoCurtirComponent onFechar={onFechar} onCancelar={onCancelar} />, {
    wrapper: AppProviders,
  });
  // No reason is chosen yet, so this press must not reach `onFechar`.
  await press('Enviar');
  expect(onFechar).not.toHaveBeenCalled();
  await press('Qualidade da imagem', 'radio');
  // Replaces the earlier choice, so 'nenhum' is the one reason that arrives.
  await press('Não informar', 'radio');
  await press('Enviar');
  expect(onFechar.mock.calls).toEqual([['nenhum']]);
  await press('Cancelar');
  expect(onCancelar).toHaveBeenCalledTimes(1);
});
