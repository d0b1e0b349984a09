/*
 * Runs the contract screen against a local server. It checks what the acceptance sends, and that
 * the access rule is deleted only if the acceptance was saved.
 */
import {screen, userEvent} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

const server = localServer();

// Each row gives the status of postContrato and the deletions expected after it.
test.each([
  ['an accepted contract takes its rule away', 200, ['deleteContrato']],
  ['a lost acceptance leaves the rule, which asks for it again', 500, []],
])('%s', async (_, status, deleted) => {
  await renderRoute('ContratoScreen');
  const aceitar = await screen.findByRole('button', {name: 'ACEITAR'});
  // Pressed before the terms are ticked, the button must send nothing.
  await userEvent.press(aceitar);
  expect(await server.control.received('postContrato')).toEqual([]);

  if (status !== 200) await server.control.fault('postContrato', {status});
  await userEvent.press(screen.getByText('Li e aceito os termos do contrato'));
  await userEvent.press(aceitar);
  // Both cases end here, as a failed save leaves the screen too.
  expect(await screen.findByText(/^SplashScreen/)).toBeTruthy();

  const [enviado] = await server.control.received('postContrato');
  // dir_imagem is taken out because its id varies, so it is matched by a pattern.
  const {dir_imagem, ...aceite} = JSON.parse(enviado.body);
  expect(aceite).toMatchObject({periodo: 1, aceito: 'S'});
  expect(dir_imagem).toMatch(/\/contrato\/ava\.php\?ra=MTIzNDU2LTc%3D&id=\d+$/);
  const apagados = await server.control.received('DELETE /usuario-regra');
  expect(apagados.map(({endpoint}) => endpoint)).toEqual(deleted);
});
