/*
 * Tests which shortcuts the home screen shows and which order it stores, against a local server
 * and the real storage key. The cases cover a student without an order, failing requests, an
 * unreadable order, restoring the default and a failing read. Most of them compare the visible
 * buttons with the stored list, because the screen may show something that must not be saved.
 */
import {fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';

import {keyValue} from '@/core/platform/storage/keyValue';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {HomeAtalhosComponent} from './HomeAtalhosComponent';

const server = localServer();
const CHAVE = 'menu_123456-7';
const BIBLIOTECA = 'getBibliotecaValidarUsuarioAtivo';
/**
 * Titles equal the ids, so 'NOTAS' from a stored order can be told from the default 'Notas'.
 */
const ordem = (...ids: string[]) => JSON.stringify(ids.map(id => ({id, title: id, action: 'NotasScreen'})));
const guardados = async () =>
  JSON.parse((await keyValue.get(CHAVE)) || '[]').map(({title}: {title: string}) => title);
/**
 * Reads the labels in screen order and leaves out the edit button, whose label contains "atalhos".
 */
const atalhos = () =>
  screen
    .getAllByRole('button')
    .map(botao => String(botao.props.accessibilityLabel))
    .filter(titulo => !/atalhos/.test(titulo));

// Clears the order, so no test inherits one from the test before.
beforeEach(() => keyValue.set(CHAVE, ''));

test('a student without an order gets the default one once the library has answered', async () => {
  // Holds back the library's answer, so the state before it can be examined.
  await server.control.fault(BIBLIOTECA, {hold: true});
  await renderInApp(<HomeAtalhosComponent />);
  await waitFor(() => expect(atalhos()).toContain('Financeiro, cobranças em aberto: 3'));
  // The shortcuts are already visible, but nothing may be stored until the library has answered.
  expect(await guardados()).toEqual([]);
  await server.control.release();
  // The fourth and fifth entries, so the library has its place within the order and isn't just
  // added at the end.
  await waitFor(async () => expect((await guardados()).slice(3, 5)).toEqual(['Notas', 'Biblioteca']));
  expect(atalhos()).toHaveLength(5);
});

test.each([
  ['the switches fail', 'getControleServicoByPlataforma'],
  ['the library check fails', BIBLIOTECA],
  ['the permissions fail', '/permissao/autorizacao'],
])('the own order stays stored when %s', async (_, falha) => {
  const propria = ordem('BIBLIOTECA', 'LABORATORIOS', 'SERVICOS', 'FINANCEIRO');
  await keyValue.multiSet([
    [CHAVE, propria],
    ['permissoes', ''],
  ]);
  // `times: null` goes with a fault that should last for the whole test, not just for one request.
  await server.control.fault(falha, {status: 500, times: null});
  await renderInApp(<HomeAtalhosComponent />);
  await waitFor(() => expect(atalhos()).toContain('SERVICOS'));
  // Waits until the library has been asked, so the order isn't compared before that step has
  // begun.
  await waitFor(async () => expect(await server.control.received(BIBLIOTECA)).toHaveLength(1));
  expect(await keyValue.get(CHAVE)).toBe(propria);
});

test('an unreadable order gives the default one and stays stored', async () => {
  await keyValue.set(CHAVE, '{broken');
  await renderInApp(<HomeAtalhosComponent />);
  await waitFor(() => expect(atalhos()).toContain('Biblioteca'));
  // The text is kept exactly as it was, even though the default order is on display.
  expect(await keyValue.get(CHAVE)).toBe('{broken');
});

test('the default order can be restored', async () => {
  await keyValue.set(CHAVE, ordem('NOTAS', 'SERVICOS'));
  await renderInApp(<HomeAtalhosComponent />);
  // Two shortcuts were stored, so more than five means that the missing ones were added. The
  // editor opens only after that.
  await waitFor(async () => expect((await guardados()).length).toBeGreaterThan(5));
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', {name: 'Editar atalhos'}));
  await screen.findByText(/#1\. +NOTAS/);
  await user.press(screen.getByText('Restaurar padrão'));
  await screen.findByText(/#1\. +Financeiro/);
  // The restored order is stored already, before the editor closes.
  expect((await guardados())[0]).toBe('Financeiro');
  await user.press(screen.getAllByRole('button', {name: 'Fechar'})[0]);
  await waitFor(() => expect(atalhos()[0]).toMatch('Financeiro'));
});

test('a new order outlives a storage that fails to read', async () => {
  await renderInApp(<HomeAtalhosComponent />);
  await waitFor(async () => expect((await guardados())[0]).toBe('Financeiro'));
  const user = userEvent.setup();
  await user.press(screen.getByRole('button', {name: 'Editar atalhos'}));
  const alca = await screen.findByLabelText('Posição de Financeiro');
  // Moves Financeiro down one place through the accessibility action, so no drag has to be
  // simulated.
  await fireEvent(alca, 'accessibilityAction', {nativeEvent: {actionName: 'increment'}});
  const nova = (await guardados()).slice(0, 2);
  expect(nova).toEqual(['Carteirinha', 'Financeiro']);

  // Only the next read fails. It is set up after `nova` was read, or that read would use up the
  // failure.
  jest.spyOn(keyValue, 'get').mockRejectedValueOnce(new Error('storage'));
  await user.press(screen.getAllByRole('button', {name: 'Fechar'})[0]);
  await waitFor(() => expect(screen.queryByText('Editar atalhos')).toBeNull());
  expect((await guardados()).slice(0, 2)).toEqual(nova);
});
