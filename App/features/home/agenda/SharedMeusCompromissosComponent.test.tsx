/*
 * Checks that a failed load shows its own message instead of the empty-day text, and that
 * reloading then reaches the empty day.
 */
import {screen, userEvent} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {SharedMeusCompromissosComponent} from './SharedMeusCompromissosComponent';

const server = localServer();

test('a failure does not read like a free day', async () => {
  await server.control.fault('getPlanoEstudoDisciplinasMatriculadas', {status: 500});
  // With no appointments stored, only the failure can set the two screens apart.
  await server.control.set('123456-7', 'compromissos', []);
  await renderInApp(<SharedMeusCompromissosComponent rbSheetRef={{current: null}} />);
  expect(await screen.findByText('Não foi possível carregar os compromissos.')).toBeTruthy();
  expect(screen.queryByText('Sem compromissos hoje')).toBeNull();

  await userEvent.setup().press(screen.getByText('Recarregar'));
  expect(await screen.findByText('Sem compromissos hoje')).toBeTruthy();
  // Matches a date such as "Hoje, 10 mar 2026", whatever the day.
  expect(screen.getByText(/^Hoje, \d\d \S{3} \d{4}$/)).toBeTruthy();
});
