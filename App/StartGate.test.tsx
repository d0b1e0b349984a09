/*
 * Checks what the screens see when they are first drawn, with login and appearance put into
 * storage beforehand.
 */
import {render, screen, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {AppProviders} from './AppProviders';
import {keyValue} from './core/platform/storage/keyValue';
import {vault} from './core/platform/storage/vault';
import {useGlobalContextService} from './core/session/GlobalContextProvider';

/**
 * Keeps every rendering, so that even a brief one with wrong values is caught. It is emptied
 * through `length` because the constant can't be reassigned.
 */
const drawn: string[] = [];

function Screen() {
  const {flAppInicializado, username, aparencia} = useGlobalContextService();
  const seen = `${flAppInicializado} ${username} ${aparencia}`;
  drawn.push(seen);
  return <Text>{seen}</Text>;
}

beforeEach(async () => {
  drawn.length = 0;
  await vault.set({username: '123456-7', password: 'segredo'});
  await keyValue.set('aparencia', '2');
});
afterEach(() => jest.restoreAllMocks());

test('the first drawing knows the stored login and appearance', async () => {
  await render(<Screen />, {wrapper: AppProviders});
  await waitFor(() => expect(drawn).not.toEqual([]));
  // The set allows repeated drawings but only one distinct content.
  expect(new Set(drawn)).toEqual(new Set(['true 123456-7 2']));
});

test('a credential store that never answers keeps nobody from the screens', async () => {
  // This promise never settles, so only the time limit can let the screen through. The login stays
  // unknown while the appearance is still read.
  jest.spyOn(vault, 'get').mockReturnValue(new Promise(() => undefined));
  await render(<Screen />, {wrapper: AppProviders});
  expect(await screen.findByText('false null 2')).toBeTruthy();
});
