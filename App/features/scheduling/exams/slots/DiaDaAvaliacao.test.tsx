/*
 * Checks that the button of a day loses the words 'seu agendamento' from its accessibility label
 * once the day is no longer the booked one.
 */
import {render, screen} from '@testing-library/react-native';

import {AppProviders} from '@/AppProviders';
import {DiaDaAvaliacao} from './DiaDaAvaliacao';

test('a day that is booked no longer has a name of its own again', async () => {
  const dia = (collapseClass: boolean) => (
    <DiaDaAvaliacao
      dia={{dtAvaliacao: '2026-05-12', vagasTotais: 7, collapseClass, item: []}}
      onPress={jest.fn()}
    />
  );
  const {rerender} = await render(dia(true), {wrapper: AppProviders});
  const nome = '7 vagas 12/mai terça-feira';
  expect(screen.getByRole('button')).toHaveProp('accessibilityLabel', `${nome}, seu agendamento`);
  // Renders the same component again, so a label kept from the first render would fail here.
  await rerender(dia(false));
  expect(screen.getByRole('button')).toHaveProp('accessibilityLabel', nome);
});
