/*
 * Checks when the settings screen asks the server for the number of accounts and when it offers
 * the course switch. The request goes out once if the route flag is set and not at all without it,
 * even for a login with several accounts.
 */
import {act, screen, waitFor} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

const server = localServer();
const perguntas = async () => (await server.control.received('getQtdUsuarios')).length;

test.each([
  ['one account', '123456-7', true, 1, false],
  ['several accounts', '99351819019', true, 1, true],
  ['an app bar that asks for no accounts', '99351819019', false, 0, false],
])('%s: %s', async (_, login, flConsultarUsuariosParaBotaoSair, esperadas, flTrocarCurso) => {
  await renderRoute('ConfiguracaoScreen', {flConsultarUsuariosParaBotaoSair}, {login});
  await screen.findByText('Alterar Senha');
  await waitFor(async () => expect(await perguntas()).toBe(esperadas));
  if (flTrocarCurso) await screen.findByText('Trocar curso');
  // Leaves time for a late row to appear, since its absence checked at once would prove nothing.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.queryAllByText('Trocar curso')).toHaveLength(flTrocarCurso ? 1 : 0);
});
