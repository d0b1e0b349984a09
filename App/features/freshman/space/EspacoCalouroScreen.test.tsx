/*
 * Drives the whole screen against the local server to check that a late load doesn't overwrite
 * what the student did before it arrived.
 */
import {screen, userEvent} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

const server = localServer();

test('a saved answer that comes late leaves what the student has changed meanwhile', async () => {
  // Holds the answer back until release, so the presses below happen before the saved data is
  // there.
  await server.control.fault('buscarInteracoesEspacoCalouro', {hold: true});
  await renderRoute('EspacoCalouroScreen', {origem: 'CARD HOME'}, {login: '363456-2'});
  const user = userEvent.setup();
  await user.press(await screen.findByRole('button', {name: 'Conheça seu mediador'}));
  // Marked as seen and unmarked again, while the server has it as seen.
  await user.press(screen.getByRole('switch'));
  await user.press(screen.getByRole('switch'));
  expect(screen.getByRole('button', {name: 'Não'})).toBeDisabled();

  await server.control.release();
  // The saved comment proves that the answer has arrived; without this wait the next check could
  // pass too early.
  expect(await screen.findByDisplayValue('O som está baixo')).toBeTruthy();
  expect(screen.getByRole('switch')).not.toBeChecked();
  await user.press(screen.getByRole('button', {name: 'Fechar'}));
  expect(screen.getByText('0 / 3')).toBeTruthy();
});
