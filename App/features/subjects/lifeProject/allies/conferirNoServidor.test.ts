/*
 * Plays through a save whose answer is lost and whose check fails too, up to the student's tap on
 * the dialog.
 */
import {waitFor} from '@testing-library/react-native';

import {avaApi} from '@/api/ava/AvaApi';
import {dialogQueue} from '@/core/platform/dialogQueue';
import {localServer} from '@/testing/localServer';
import {signIn} from '@/testing/signIn';
import {salvarAliado} from './conferirNoServidor';

const server = localServer();

test('an ally whose receipt got lost is saved once, although the allies could not be read before', async () => {
  await signIn('123456-7');
  const api = avaApi();
  const aliado = {
    NM_ALIADO: 'Rosa',
    TP_GRAU_PARENTESCO: 'Avó',
    NR_TELEFONE: '1',
    NM_EMAIL: 'rosa@example.com',
  };
  await server.control.fault('postAliadosProjetoDeVida', {end: 'lost'});
  await server.control.fault('getListAliadosProjetoDeVida', {status: 500, times: null});
  // With undefined for the allies known before, any matching record found later counts as this
  // one.
  const envio = salvarAliado(api, aliado, undefined);
  await waitFor(() => expect(dialogQueue.current()).toBeDefined(), {timeout: 10_000});
  await server.control.clearFaults();
  const dialog = dialogQueue.current()!;
  dialogQueue.remove(dialog);
  // The faults are gone by now, so reading the list again finds Rosa and the pending save ends as
  // sent.
  dialog.buttons.find(({text}) => text === 'Recarregar')!.onPress!();
  expect(await envio).toMatchObject({end: 'enviado', record: aliado});
});
