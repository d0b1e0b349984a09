import {act, fireEvent, screen} from '@testing-library/react-native';
import {createRef} from 'react';

import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {renderInApp} from '../../../testing/renderInApp';
import {SenhaLoginComponent} from './SenhaLoginComponent';

test('two quick taps on "Entrar" start one login, and the second waits for its end', async () => {
  let terminar = (_flEntrou: boolean) => {};
  const entrar = jest.fn(() => new Promise<boolean>(resolve => (terminar = resolve)));
  const sheet = {open: jest.fn(), close: jest.fn()};
  const rbSheetRef = createRef<BottomSheetRef>();
  rbSheetRef.current = sheet;
  await renderInApp(<SenhaLoginComponent username="1234567" entrar={entrar} rbSheetRef={rbSheetRef} />, {
    login: null,
  });
  await fireEvent.changeText(screen.getByLabelText('Senha'), 'segredo');

  const botao = screen.getByRole('button', {name: 'Entrar'});
  const {onClick} = botao.props;
  await act(() => [onClick({}), onClick({})]);
  expect(entrar.mock.calls).toEqual([['1234567', 'segredo']]);
  expect(screen.getByRole('button', {name: /Aguarde/})).toBeDisabled();

  await act(() => terminar(false));
  expect(sheet.close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', {name: 'Entrar'}));
  await act(() => terminar(true));
  expect(sheet.close).toHaveBeenCalledTimes(1);
});
