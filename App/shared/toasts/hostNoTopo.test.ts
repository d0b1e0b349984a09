/*
 * Opens two sheets above the app-wide host and closes them from the top down, checking after each
 * step that the host returned is the one left on top, and finally the app-wide one.
 */
import {abriuFolha, hostNoTopo} from './hostNoTopo';
import {registrarToast, type ToastHostRef} from './toast';

const host = (): ToastHostRef => ({show: jest.fn()});

test('a toast shows on the sheet that lies on top, without one over the screens', () => {
  const [app, dia, confirmacao] = [host(), host(), host()];
  registrarToast(app);
  const fechouDia = abriuFolha({current: dia});
  const fechouConfirmacao = abriuFolha({current: confirmacao});
  expect(hostNoTopo()).toBe(confirmacao);
  fechouConfirmacao();
  expect(hostNoTopo()).toBe(dia);
  fechouDia();
  expect(hostNoTopo()).toBe(app);
  registrarToast(null);
});
