import {screen, userEvent} from '@testing-library/react-native';

import {localServer} from '../../../testing/localServer';
import {renderRoute} from '../../../testing/renderRoute';

const server = localServer();
const MEDICINA = '943456-3';

test('a debtor who has gone though no answer told so leaves the list without an error', async () => {
  await server.control.set(MEDICINA, 'devedores', [{idAlunoDevSolidario: 1, nmDevedor: 'PAULO'}]);
  await server.control.fault('deleteDevedorSolidario', {end: 'lost'});
  await renderRoute('DevedorSolidarioScreen', {flOrigemRegraAcesso: true}, {login: MEDICINA});
  await userEvent.press(await screen.findByLabelText('Excluir PAULO'));
  await userEvent.press(await screen.findByText('SIM'));
  expect(await screen.findByText('Nenhum devedor solidário adicionado.')).toBeTruthy();
  expect(screen.queryByText('Não foi possível excluir o devedor solidário.')).toBeNull();
});
