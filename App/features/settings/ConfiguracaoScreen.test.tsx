import {act, screen, waitFor} from '@testing-library/react-native';

import {localServer} from '../../testing/localServer';
import {renderInApp} from '../../testing/renderInApp';
import ConfiguracaoScreen from './ConfiguracaoScreen';

const server = localServer();
const perguntas = async () => (await server.control.received('getQtdUsuarios')).length;

test.each([
  ['one account', '123456-7', true, 1, false],
  ['several accounts', '99351819019', true, 1, true],
  ['an app bar that asks for no accounts', '99351819019', false, 0, false],
])('%s: %s', async (_, login, flConsultarUsuariosParaBotaoSair, esperadas, flTrocarCurso) => {
  const params = {flConsultarUsuariosParaBotaoSair};
  const route = {key: 'a', name: 'ConfiguracaoScreen', params} as const;
  await renderInApp(<ConfiguracaoScreen route={route} />, {login});
  await screen.findByText('Alterar Senha');
  await waitFor(async () => expect(await perguntas()).toBe(esperadas));
  if (flTrocarCurso) await screen.findByText('Trocar curso');
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(screen.queryAllByText('Trocar curso')).toHaveLength(flTrocarCurso ? 1 : 0);
});
