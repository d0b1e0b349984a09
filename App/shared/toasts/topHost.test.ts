/*
 * Stacks two sheets over the app-wide host and closes them in reverse order; after each step
 * `topHost` must give the host that is now uppermost, down to the app-wide one.
 */
import {registerToast, type ToastHostRef} from './toast';
import {addSheetHost, topHost} from './topHost';

const host = (): ToastHostRef => ({show: jest.fn()});

test('a toast shows on the sheet that lies on top, without one over the screens', () => {
  const [app, dia, confirmacao] = [host(), host(), host()];
  registerToast(app);
  const fechouDia = addSheetHost({current: dia});
  const fechouConfirmacao = addSheetHost({current: confirmacao});
  expect(topHost()).toBe(confirmacao);
  fechouConfirmacao();
  expect(topHost()).toBe(dia);
  fechouDia();
  expect(topHost()).toBe(app);
  registerToast(null);
});
