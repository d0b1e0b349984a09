/*
 * Plays the choice of an account through the rendered route against a local server. The cases
 * cover a list that can't be loaded, a credential store that fails at the moment of the choice,
 * and a user code sent as a number.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native';

import {keyValue} from '@/core/platform/storage/keyValue';
import {vault} from '@/core/platform/storage/vault';
import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

const server = localServer();
/**
 * `below` is the screen underneath: with 'HomeScreen' the student is switching accounts, with
 * 'LoginScreen' still logging in.
 */
const escolherConta = (below: 'HomeScreen' | 'LoginScreen') =>
  renderRoute('SelecaoPerfilScreen', undefined, {login: '423456-2', below});

test('accounts that could not be had leave a way back, and say how many there are', async () => {
  await server.control.fault('getDadosLoginUsuario', {status: 500});
  await escolherConta('LoginScreen');
  expect(await screen.findByText('Você tem 00 curso(s).')).toBeTruthy();
  expect(
    screen.getByText('Não foi possível carregar os cursos, por favor, tente fazer o login novamente.'),
  ).toBeTruthy();
  // Two buttons are called "Voltar", the header's and the one under the message. Index 1 takes the
  // second.
  await fireEvent.press(screen.getAllByRole('button', {name: 'Voltar'})[1]);
  expect(await screen.findByText(/^LoginScreen/)).toBeTruthy();
});

test('a credential store that fails costs the student neither the choice nor the password', async () => {
  await escolherConta('HomeScreen');
  const conta = await screen.findByRole('button', {name: /Pedagogia/});
  // The store may fail only from here on, because the list has to be loaded and the account found
  // beforehand.
  jest.spyOn(vault, 'get').mockRejectedValue(new Error('locked'));
  await fireEvent.press(conta);
  expect(await screen.findByText(/^HomeScreen/)).toBeTruthy();
  await waitFor(async () => expect(await keyValue.get('userDetail')).toContain('433456-6'));
  // The real `get` has to be back before the next line can read the stored password.
  jest.restoreAllMocks();
  expect((await vault.get()).password).toBe('norvel123');
});

test('an account that comes as a number opens, too', async () => {
  // `cdUsuario` is a number here on purpose, while the login needs a string.
  const conta = {cdUsuario: 4334566, modalidade: 'aluno', curso: 'Pedagogia'};
  await server.control.fault('getDadosLoginUsuario', {status: 200, body: [conta]});
  await escolherConta('HomeScreen');
  await fireEvent.press(await screen.findByRole('button', {name: /Pedagogia/}));
  expect(await screen.findByText(/^HomeScreen/)).toBeTruthy();
});
