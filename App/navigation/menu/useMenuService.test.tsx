/*
 * Renders `useMenuService` inside the app against a local server and reads its result as text.
 * Faults make single requests fail or hang, which shows what the menu offers in the meantime.
 * Several tests open the catalogue twice, because the second opening starts from what the first
 * one left behind.
 */
import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';

import {keyValue} from '@/core/platform/storage/keyValue';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {useMenuService} from './useMenuService';

const server = localServer();
const SERVICOS = 'getControleServicoByPlataforma';
const BIBLIOTECA = 'getBibliotecaValidarUsuarioAtivo';
const PERMISSOES = '/permissao/autorizacao';

/**
 * `menus` is the catalogue before permissions are applied, so the two entries looked up here
 * depend on the switches and the library check, not on what the student is permitted.
 */
function Catalogo() {
  const {flFetching, flFetchingControleServicos, isCatalogComplete, menus} = useMenuService();
  const flags = {flFetching, flFetchingControleServicos, isCatalogComplete};
  const [flBiblioteca, flLaboratorios] = ['BIBLIOTECA', 'LABORATORIOS'].map(id =>
    menus.some(menu => menu.id === id),
  );
  return <Text>{JSON.stringify({...flags, flBiblioteca, flLaboratorios})}</Text>;
}

/**
 * Closes and reopens the catalogue within one running app, so the session and the module's own
 * state survive while the hook's state starts afresh.
 */
function Menu() {
  const [flAberto, setFlAberto] = useState(true);
  return (
    <>
      {flAberto && <Catalogo />}
      <Text onPress={() => setFlAberto(!flAberto)}>Menu</Text>
    </>
  );
}

/**
 * Parses the string that `Catalogo` prints. It throws while nothing is shown, which `waitFor`
 * takes as a reason to try again.
 */
const mostrado = () => JSON.parse(screen.getByText(/isCatalogComplete/).props.children);

test.each([
  ['every answer is good', null, {isCatalogComplete: true, flBiblioteca: true}],
  ['the switches fail', SERVICOS, {isCatalogComplete: false, flBiblioteca: true}],
  ['the library check fails', BIBLIOTECA, {isCatalogComplete: false, flBiblioteca: false}],
  ['the permissions fail', PERMISSOES, {isCatalogComplete: false, flBiblioteca: true}],
])('the catalogue is complete only when %s', async (_, falha, esperado) => {
  // Overwrites the stored permissions and library answer, so that a case can't pass on an earlier
  // answer. The second key is the one `useLibraryAccess` builds from the student's number.
  await keyValue.multiSet([
    ['permissoes', ''],
    ['biblioteca_123456-7', ''],
  ]);
  if (falha) await server.control.fault(falha, {status: 500, times: null});
  await renderInApp(<Catalogo />);
  // The library is asked after the request for the switches has ended, even if that failed.
  // Waiting for it keeps the flags from being read too early.
  await waitFor(async () => expect((await server.control.received(BIBLIOTECA)).length).toBe(1));
  await waitFor(() =>
    expect(mostrado()).toMatchObject({flFetching: false, flFetchingControleServicos: false, ...esperado}),
  );
});

test('the last switches hold while new ones are on their way, and all are off after a failure', async () => {
  const aberto = await renderInApp(<Catalogo />);
  await waitFor(() => expect(mostrado()).toMatchObject({isCatalogComplete: true, flLaboratorios: true}));
  await aberto.unmount();

  // The answer is held first and fails on release, so both states can be seen in turn: the old
  // switches still on, then all off.
  await server.control.fault(SERVICOS, {hold: true, status: 500});
  await renderInApp(<Catalogo />);
  await waitFor(() => expect(mostrado().flFetching).toBe(false));
  expect(mostrado()).toMatchObject({
    flFetchingControleServicos: false,
    isCatalogComplete: false,
    flLaboratorios: true,
  });
  await server.control.release();
  await waitFor(() => expect(mostrado().flLaboratorios).toBe(false));
});

test('after a failure the next opening waits for no new switches', async () => {
  // Without stored switches, the second opening can skip the wait only because a request has
  // already ended in this session.
  await keyValue.set('controleServicos', '');
  await server.control.fault(SERVICOS, {status: 500});
  await renderInApp(<Menu />);
  await waitFor(() => expect(mostrado()).toMatchObject({flFetchingControleServicos: false}));

  await server.control.fault(SERVICOS, {hold: true});
  const user = userEvent.setup();
  // The first press unmounts the catalogue and the second mounts a new one, whose `hadServicos` is
  // worked out again.
  await user.press(screen.getByText('Menu'));
  await user.press(screen.getByText('Menu'));
  await waitFor(() => expect(mostrado().flFetching).toBe(false));
  expect(mostrado()).toMatchObject({flFetchingControleServicos: false, flLaboratorios: false});
  await server.control.release();
  await waitFor(() => expect(mostrado().flLaboratorios).toBe(true));
});

test('"Biblioteca" keeps its place until the library check has ended', async () => {
  const aberto = await renderInApp(<Catalogo />);
  await waitFor(() => expect(mostrado().isCatalogComplete).toBe(true));
  await aberto.unmount();

  await server.control.fault(BIBLIOTECA, {hold: true});
  await renderInApp(<Catalogo />);
  await waitFor(() =>
    expect(mostrado()).toMatchObject({flFetchingControleServicos: false, flBiblioteca: true}),
  );
  // The entry is already shown, but while the check is held its answer is not confirmed, so the
  // catalogue can't count as complete.
  expect(mostrado().isCatalogComplete).toBe(false);
});
