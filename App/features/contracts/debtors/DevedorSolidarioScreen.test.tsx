/*
 * Runs the debtor screen against a local server, for the cases where the app can't learn from an
 * answer what became of a request. One test loses the answer to a deletion, the others start with
 * a typed draft and a list that may already contain that debtor.
 */
import {screen, userEvent} from '@testing-library/react-native';

import type {DevedorSolidario} from '@/api/main/lyceum/documentosTypes';
import {draftOf} from '@/core/session/draftOf';
import {localServer} from '@/testing/localServer';
import {renderRoute} from '@/testing/renderRoute';
import type {Digitado} from '../forms/useMudancas';

const server = localServer();
const MEDICINA = '943456-3';
const abrir = () => renderRoute('DevedorSolidarioScreen', {flOrigemRegraAcesso: true}, {login: MEDICINA});

test('a debtor who has gone though no answer told so leaves the list without an error', async () => {
  await server.control.set(MEDICINA, 'devedores', [{idAlunoDevSolidario: 1, nmDevedor: 'PAULO'}]);
  await server.control.fault('deleteDevedorSolidario', {end: 'lost'});
  await abrir();
  await userEvent.press(await screen.findByLabelText('Excluir PAULO'));
  await userEvent.press(await screen.findByText('SIM'));
  expect(await screen.findByText('Nenhum devedor solidário adicionado.')).toBeTruthy();
  expect(screen.queryByText('Não foi possível excluir o devedor solidário.')).toBeNull();
});

test.each([
  ['stays while another one has his CPF', 'RITA', 'Paulo'],
  ['is forgotten once he is stored, though no answer told so', 'PAULO', ''],
])('what was typed of a new debtor %s', async (_caso, nmDevedor, esperado) => {
  // The same three keys that useFormularioDevedor uses for a debtor without an id; with others the
  // screen would not find this draft.
  const rascunho = draftOf<Digitado<DevedorSolidario>>('devedorDigitado', MEDICINA, 'novo');
  // The CPF is typed with its mask but listed as a number, so the match has to compare digits. The
  // name differs in case for the same reason.
  rascunho.save({mudancas: {nmDevedor: 'Paulo', dsCpf: '123.456.789-09'}, antes: {}});
  await server.control.set(MEDICINA, 'devedores', [{idAlunoDevSolidario: 1, nmDevedor, dsCpf: 12345678909}]);
  await abrir();
  expect(await screen.findByText(nmDevedor)).toBeTruthy();
  expect((await rascunho.read())?.mudancas.nmDevedor ?? '').toBe(esperado);
  expect(screen.getByLabelText('Nome *').props.value).toBe(esperado);
});
