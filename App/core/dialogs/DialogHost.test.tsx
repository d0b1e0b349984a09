/*
 * Follows three dialogs through the queue, from the first tap until nothing is left to show. The
 * second waits behind the first, and the third is added by a button.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {dialog} from '../platform/dialog';
import {DialogHost} from './DialogHost';

test('a second dialog waits until the first has been answered', async () => {
  const answers: string[] = [];
  await render(<DialogHost />);
  await act(async () => {
    dialog.alert('Remover?', 'Não há volta.', [
      {text: 'Não', onPress: () => answers.push('não')},
      {text: 'Sim', onPress: () => dialog.alert('Removido')},
    ]);
    dialog.alert('Sem conexão');
  });

  expect(screen.getByText('Não há volta.')).toBeOnTheScreen();
  expect(screen.queryByText('Sem conexão')).toBeNull();

  // This button adds "Removido" behind "Sem conexão", which has waited longer and comes first.
  await fireEvent.press(screen.getByRole('button', {name: 'Sim'}));
  expect(screen.queryByText('Remover?')).toBeNull();
  expect(screen.getByText('Sem conexão')).toBeOnTheScreen();

  await fireEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(screen.getByText('Removido')).toBeOnTheScreen();

  await fireEvent.press(screen.getByRole('button', {name: 'OK'}));
  expect(screen.queryByRole('button')).toBeNull();
  // The other button's action must not have run.
  expect(answers).toEqual([]);
});
