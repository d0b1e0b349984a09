/*
 * Follows a class list from the subject's page into the player, against a local server. A small
 * player replaces the real one and draws whatever list the pressed class left in the shared
 * context. The tests check that the variant survives this step, that watched classes are recorded
 * and that a failed load can be repeated.
 */
import {screen, userEvent} from '@testing-library/react-native';
import {createElement} from 'react';

import {
  useWrapperAssistirAula,
  WrapperAssistirAulaProvider,
} from '@/features/player/public/WrapperAssistirAulaContext';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import AulasConceituaisComponent from './AulasConceituaisComponent';
import AulasEstudoCasoComponent from './AulasEstudoCasoComponent';

const server = localServer();
const disciplina = {cdShortname: 'CALC1_51_2026'};

// Stands in for the class player, which shows the class's own list below the video.
function Player({children}: {children: React.ReactNode}) {
  const [{data}] = useWrapperAssistirAula();
  // Until a class has been pressed there is no list in the context, so the page's own list is
  // shown.
  if (!data?.renderListagem) return children;
  const {aula, renderListagem, listagemProps} = data;
  // The key is the class's id, so another class mounts a fresh list.
  return createElement(renderListagem, {
    key: aula.id,
    disciplina: data.disciplina,
    reproduzindoAtual: aula,
    ...listagemProps,
  });
}

const abrir = (lista: React.ReactElement) =>
  renderInApp(
    <WrapperAssistirAulaProvider>
      <Player>{lista}</Player>
    </WrapperAssistirAulaProvider>,
  );

// Presses a class twice, first on the page and then in the list under the player, so two watched
// classes must be stored at the end. File buttons must be gone once the player shows the list.
test('under the player the same list goes on, without files, and tells which class plays', async () => {
  await abrir(<AulasConceituaisComponent disciplina={disciplina} />);
  const [primeira] = await screen.findAllByRole('button', {name: /^Assistir/});
  await userEvent.press(primeira);
  await screen.findByText('Próximos');
  await screen.findByText('reproduzindo');
  expect(screen.queryByRole('button', {name: /^Vídeo/})).toBeNull();

  await userEvent.press(screen.getAllByRole('button', {name: /^Assistir/})[0]);
  await screen.findByText('reproduzindo');
  expect(await server.control.get('123456-7', 'aulasVistas')).toHaveLength(2);
});

test.each([
  ['getAulasLibras', <AulasConceituaisComponent key="a" disciplina={disciplina} flLibras />],
  ['getVideosExtras', <AulasConceituaisComponent key="b" disciplina={disciplina} flVideosExtras />],
  ['getAulasEstudoCasoLibras', <AulasEstudoCasoComponent key="c" disciplina={disciplina} flLibras />],
])('the variant %s stays itself under the player', async (endpoint, lista) => {
  await abrir(lista);
  await userEvent.press(await screen.findByRole('button', {name: /^Assistir/}));
  await screen.findByText('reproduzindo');
  // One request comes from the page and one from the list under the player. If the flag were lost
  // on the way, the second would go to another endpoint and the count would stay at 1.
  expect(await server.control.received(endpoint)).toHaveLength(2);
});

test('without link templates the classes can not be played, and are loaded again', async () => {
  // The fault hits just the link templates, yet the whole list must offer a reload, which then
  // shows three classes.
  await server.control.fault('getTemplateLinksAulasConceituais', {status: 500});
  await abrir(<AulasConceituaisComponent disciplina={disciplina} />);
  await userEvent.press(await screen.findByRole('button', {name: 'Recarregar'}));
  expect(await screen.findAllByRole('button', {name: /^Assistir/})).toHaveLength(3);
});
