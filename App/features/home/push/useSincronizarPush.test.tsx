/*
 * Checks that a push subscription that arrives after the home screen has opened is sent to the
 * server and stored on the device.
 */
import {waitFor} from '@testing-library/react-native';

import {norvelPort} from '@/core/platform/norvelPort';
import {keyValue} from '@/core/platform/storage/keyValue';
import {startPush} from '@/startPush';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {useSincronizarPush} from './useSincronizarPush';

const server = localServer();

function Inicio() {
  useSincronizarPush();
  return null;
}

test('a subscription that comes while the home screen lies open reaches the university', async () => {
  // Starts without a subscription, so the identifier can only come from `subscribePush` below.
  norvelPort.values.pushId = null;
  startPush();
  await renderInApp(<Inicio />);
  norvelPort.subscribePush('primeira');
  const player = expect.objectContaining({idIntegracao: 'primeira', cdUsuario: '123456-7'});
  // The whole list is compared, so a second registration would fail the test.
  await waitFor(async () => expect(await server.control.get('', 'pushPlayers')).toEqual([player]));
  expect(await keyValue.get('playerId')).toBe('primeira');
});
