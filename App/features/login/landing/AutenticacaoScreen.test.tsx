/*
 * Checks that a request made at the login screen fails with 401 instead of silently signing the
 * last student in again.
 */
import {screen} from '@testing-library/react-native';

import {authApi} from '@/core/auth/AuthApi';
import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

const server = localServer();

test('at the login screen no request signs the last student in again', async () => {
  await renderRoute('LoginScreen');
  await screen.findByText('Inscreva-se');
  const logins = async () => (await server.control.received('POST /token/create')).length;
  // Counted once the screen is there, so that logins made on the way to it don't matter.
  const before = await logins();
  expect(await authApi.getUserDetails()).toMatchObject({ok: false, status: 401});
  expect(await logins()).toBe(before);
});
