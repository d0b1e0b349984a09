/*
 * Checks against a local test server that clicking a notification logs its title, body and the
 * stored subscription id. Clicks that lack an id or a body must leave no entry.
 */
import {waitFor} from '@testing-library/react-native';

import {norvelPort} from './core/platform/norvelPort';
import {AsyncStorageService} from './core/session/AsyncStorageService';
import {startPush} from './startPush';
import {localServer} from './testing/localServer';

const server = localServer();
const storage = new AsyncStorageService();

test('a tapped notification is reported once, with the subscription id that is stored by then', async () => {
  norvelPort.values.pushId = null;
  startPush();
  // Lets the pending promises of startPush run, so the null id has had its chance to be stored
  // before storage is read.
  await new Promise(setImmediate);
  expect(await storage.get('playerId')).toBeNull();
  norvelPort.clickPush({title: 'Cedo', body: 'Sem assinatura'});

  await storage.set('playerId', 'assinatura');
  norvelPort.clickPush({title: 'Só o título'});
  norvelPort.clickPush({title: 'Prova', body: 'Amanhã às 19h'});

  const report = {
    idIntegracao: 'assinatura',
    dsTitulo: 'Prova',
    dsDescricao: 'Amanhã às 19h',
    tpPlayerLogAcao: 'NOTIFICATION_OPENED',
  };
  await waitFor(async () => expect(await server.control.get('', 'pushLogs')).toEqual([report]));
});
