/*
 * Runs the phone's dialog queue against a mocked `Alert`, where a dialog counts as open until
 * `press` calls its first button.
 */
import {Alert, type AlertButton} from 'react-native';

import type {dialog as Dialog} from './dialog';
import {norvelPort} from './norvelPort';

const {dialog} = jest.requireActual<{dialog: typeof Dialog}>('./dialog');

test('on the phone a dialog waits for the answer to the one before, and for the app to be in front', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const titles = () => alert.mock.calls.map(([title]) => title);
  const press = () => (alert.mock.lastCall?.[2] as AlertButton[])[0].onPress?.();

  dialog.alert('Remover?', '', [{text: 'Sim', onPress: () => dialog.alert('Removido')}]);
  dialog.alert('Sem conexão');
  expect(titles()).toEqual(['Remover?']);
  // The next dialog opens before the button's own action runs, so 'Removido' finds 'Sem conexão'
  // already shown and has to wait.
  press();
  expect(titles()).toEqual(['Remover?', 'Sem conexão']);
  press();
  expect(titles()).toEqual(['Remover?', 'Sem conexão', 'Removido']);

  press();

  norvelPort.foreground(false);
  dialog.alert('Antes');
  expect(titles()).toHaveLength(3);
  norvelPort.foreground(true);
  expect(titles().slice(3)).toEqual(['Antes']);

  // The phone has drawn the app anew, and will never report the end of that dialog.
  norvelPort.foreground(true);
  // `unsure` lets 'Depois' take the place of the unanswered 'Antes'. Showing it clears the flag,
  // so 'Por fim' waits again.
  dialog.alert('Depois');
  dialog.alert('Por fim');
  expect(titles().slice(3)).toEqual(['Antes', 'Depois']);
});
