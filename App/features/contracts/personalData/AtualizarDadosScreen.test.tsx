/*
 * Runs the whole form against the local test server for a student who has concluded the course:
 * fields with a value are locked, and a missing one can be typed in and reaches the server.
 */
import {screen, userEvent} from '@testing-library/react-native';

import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';

const server = localServer();
const CONCLUIDO = '963456-0';

test('who has concluded the course fills in only what is missing', async () => {
  // Must come before rendering, because the form takes its values from this record.
  await server.control.change(CONCLUIDO, 'dadosCadastrais', {
    nome_pai: null,
    lastUpdateMailbox: '2025-03-01',
  });
  await renderRoute('AtualizarDadosScreen', undefined, {login: CONCLUIDO});
  const pai = await screen.findByLabelText('Nome do Pai *');
  expect(screen.getByText('Parabéns pela conclusão do seu curso de graduação!')).toBeTruthy();
  // Keeps the labels whose field can be edited.
  expect(
    ['RG **', 'Nome da Mãe *', 'Email Acadêmico', 'Nome do Pai *', 'Bairro *'].filter(
      rotulo => screen.getByLabelText(rotulo).props.editable,
    ),
  ).toEqual(['Nome do Pai *', 'Bairro *']);

  await userEvent.type(pai, 'João');
  await userEvent.press(screen.getByRole('button', {name: 'Confirmar dados'}));
  expect(await screen.findByText('Parabéns!')).toBeTruthy();
  // Names are sent in capitals, so the typed "João" is stored as "JOÃO".
  expect(await server.control.get(CONCLUIDO, 'dadosCadastrais')).toMatchObject({nome_pai: 'JOÃO'});
});
