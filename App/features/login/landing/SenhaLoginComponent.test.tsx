/*
 * Tests the password step: quick taps must not start two logins, and a stored password must not
 * become readable through edits of the field.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {createRef} from 'react';

import {session} from '@/core/session/session';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {renderInApp} from '@/testing/renderInApp';
import {SenhaLoginComponent} from './SenhaLoginComponent';

test('two quick taps on "Entrar" start one login, and the second waits for its end', async () => {
  // Replaced by the resolve function of each new login, so the test decides when a login ends and
  // how.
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
  // The handler is read once and called twice within one act, so the second tap comes before a new
  // render could disable the button.
  const {onClick} = botao.props;
  await act(() => [onClick({}), onClick({})]);
  expect(entrar.mock.calls).toEqual([['1234567', 'segredo']]);
  expect(screen.getByRole('button', {name: /Aguarde/})).toBeDisabled();

  await act(() => terminar(false));
  // A failed login leaves the sheet open and the button usable. Only the second one, which
  // succeeds, closes the sheet.
  expect(sheet.close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', {name: 'Entrar'}));
  await act(() => terminar(true));
  expect(sheet.close).toHaveBeenCalledTimes(1);
});

/**
 * For abc this gives a, ab and abc, the texts a field reports while somebody types.
 */
const letraPorLetra = (texto: string) => Array.from(texto, (_, posicao) => texto.slice(0, posicao + 1));

// Each row lists the texts in order and whether the last one may be shown. norvel12 shares 8 of
// the 9 stored letters and stays hidden, while recuperada shares none at either end. After x, the
// whole password returns at once, which counts as an undo.
test.each([
  ['without its last letter', ['norvel12'], false],
  ['without its last letter, and whole again', ['norvel12', 'norvel123'], false],
  ['with a letter in its middle', ['norxvel123'], false],
  ['typed over, and undone', ['x', 'norvel123'], false],
  ['with another one in its place', ['recuperada'], true],
  ['typed anew', letraPorLetra('norvel123'), true],
  ['typed with a letter too many, and taken back', [...letraPorLetra('norvel1235'), 'norvel123'], true],
])('the stored password %s: %j, readable %s', async (_, textos, flLegivel) => {
  // Stored before rendering, because the field has to start with this password.
  await session.setCredentials('123456-7', 'norvel123');
  await session.acceptCredentials(['123456-7']);
  await renderInApp(<SenhaLoginComponent username="123456-7" entrar={jest.fn()} rbSheetRef={createRef()} />, {
    login: null,
  });
  const campo = await screen.findByDisplayValue('norvel123');
  for (const texto of textos) await fireEvent.changeText(campo, texto);
  expect(campo).toHaveDisplayValue(textos.at(-1)!);
  // getByRole throws if no button matches, so the query itself is the check.
  screen.getByRole('button', {name: 'Mostrar a senha', disabled: !flLegivel});
});
