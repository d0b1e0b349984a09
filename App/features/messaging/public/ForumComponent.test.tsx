/*
 * These tests render the forum list inside a subject context and against a local server, in its
 * forum mode and its social room mode. The first walks through a failed load, an empty list and
 * one more reload, then reads back the requests that the server received. The second presses a
 * topic and checks the opened route, the closing of the sheet and the logged events.
 */
import {screen, userEvent} from '@testing-library/react-native';

import {DisciplinaContext} from '@/features/subjects/public/DisciplinaContext';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import ForumComponent from './ForumComponent';

const server = localServer();

/**
 * Passing undefined for `cdShortname` selects the default, which is how the last test reaches the
 * `close` parameter.
 */
const abrir = (sala: boolean, cdShortname = 'CALC1_51_2026', close = jest.fn()) =>
  renderInApp(
    <DisciplinaContext value={[{cdShortname}]}>
      <ForumComponent isBuscarComoSalaDoCafe={sala} parentBottomSheet={{close}} />
    </DisciplinaContext>,
    {routes: ['ForumScreen']},
  );

test.each([
  [false, 'Não há fóruns ou tópicos no momento.', /ao carregar os fóruns, por favor, tente novamente\.$/],
  [true, 'Não há sala do café no momento.', /ao carregar a sala do café, por favor, tente novamente\.$/],
])(
  'social room %j: a failure and an empty list are two sights, and both load again',
  async (sala, vazio, falha) => {
    // The fault meets just the first request, so the first press of "Recarregar" already gets the
    // empty list.
    await server.control.fault('getForumList', {status: 500});
    await abrir(sala, 'AMBVIR_51_2026');
    expect(await screen.findByText(falha)).toBeTruthy();
    await userEvent.press(screen.getByText('Recarregar'));
    expect(await screen.findByText(vazio)).toBeTruthy();
    await userEvent.press(screen.getByText('Recarregar'));
    expect(await screen.findByText(vazio)).toBeTruthy();
    const pedidos = await server.control.received('getForumList');
    const categoria = sala ? 'SALA_CAFE' : 'FORUM';
    // Three requests are expected: the first load and one for each press. The reloads must keep
    // the same category and page.
    expect(pedidos.map(({path}) => path.split('?')[1])).toEqual(
      Array(3).fill(`page=1&offset=500&categorias=${categoria}`),
    );
  },
);

test('a topic of the social room opens, closes the sheet and is logged as such', async () => {
  const close = jest.fn();
  await abrir(true, undefined, close);
  await userEvent.press(await screen.findByText('Apresente-se à turma'));
  expect(await screen.findByText(/ForumScreen .*"cdShortname":"CALC1_51_2026"/)).toBeTruthy();
  expect(close).toHaveBeenCalledTimes(1);
  // `toMatchObject` ignores further fields of an event but compares the length of the array, so a
  // third event would fail the test.
  expect(await server.control.get('', 'eventos')).toMatchObject([
    {idTipoEvento: {dsTipoEvento: 'ACESSO A TELA'}, idTipoConteudo: {dsTipoConteudo: 'SALA_CAFE'}},
    {idTipoEvento: {dsTipoEvento: 'CLICOU'}, cdConteudo: 741, cdItemTela: '74', cdShortname: 'CALC1_51_2026'},
  ]);
});
