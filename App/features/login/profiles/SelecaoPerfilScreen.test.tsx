import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {ComponentProps} from 'react';

import {keyValue} from '../../../core/platform/storage/keyValue';
import {vault} from '../../../core/platform/storage/vault';
import {localServer} from '../../../testing/localServer';
import {renderInApp} from '../../../testing/renderInApp';
import {WrapperAssistirAulaProvider} from '../../player/public/WrapperAssistirAulaContext';
import SelecaoPerfilScreen from './SelecaoPerfilScreen';

const server = localServer();
const props = {route: {}} as ComponentProps<typeof SelecaoPerfilScreen>;

const trocarCurso = () =>
  renderInApp(
    <WrapperAssistirAulaProvider>
      <SelecaoPerfilScreen {...props} />
    </WrapperAssistirAulaProvider>,
    {login: '423456-2', routes: ['HomeScreen', 'LoginScreen']},
  );

test('accounts that could not be had leave a way back, and say how many there are', async () => {
  await server.control.fault('getDadosLoginUsuario', {status: 500});
  await trocarCurso();
  expect(await screen.findByText('Você tem 00 curso(s).')).toBeTruthy();
  expect(
    screen.getByText('Não foi possível carregar os cursos, por favor, tente fazer o login novamente.'),
  ).toBeTruthy();
  await fireEvent.press(screen.getAllByRole('button', {name: 'Voltar'})[1]);
  expect(await screen.findByText(/^LoginScreen/)).toBeTruthy();
});

test('a credential store that fails costs the student neither the choice nor the password', async () => {
  await trocarCurso();
  const conta = await screen.findByRole('button', {name: /Pedagogia/});
  jest.spyOn(vault, 'get').mockRejectedValue(new Error('locked'));
  await fireEvent.press(conta);
  expect(await screen.findByText(/^HomeScreen/)).toBeTruthy();
  await waitFor(async () => expect(await keyValue.get('userDetail')).toContain('433456-6'));
  jest.restoreAllMocks();
  expect((await vault.get()).password).toBe('norvel123');
});
