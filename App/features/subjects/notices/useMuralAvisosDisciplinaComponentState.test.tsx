/*
 * Runs the notice board of a subject against a local server, from the stored messages to the
 * pictures on the screen. Covers enlarging and closing a picture, and two cases that must leave
 * the board without buttons.
 */
import {act, screen, userEvent, waitFor} from '@testing-library/react-native';

import {MuralAvisosComponent} from '@/shared/notices/MuralAvisosComponent';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {useMuralAvisosDisciplinaComponentState} from './useMuralAvisosDisciplinaComponentState';

const server = localServer();
const MURAL = 'getMuralAvisosBannerPaginaDisciplina';
const aviso = (nome: string) => `<p><img src="/files/mural/${nome}" width="300"></p>`;

const mostrar = (...avisos: string[]) =>
  server.control
    .set('', 'muralDisciplina', {'*': avisos})
    .then(() =>
      renderInApp(
        <MuralAvisosComponent
          selector={useMuralAvisosDisciplinaComponentState}
          disciplina={{cdShortname: 'CALC1'}}
        />,
      ),
    );

test("a subject's picture opens full screen, and the back button closes it", async () => {
  await mostrar(aviso('um.png'), '<p>Sem imagem</p>', aviso('dois.jpg'));
  // Three notices give two pages, because the one without a picture is dropped.
  await screen.findByLabelText('Página 1 de 2');
  await userEvent.setup().press(screen.getAllByRole('button', {name: 'Ampliar aviso'})[0]);
  const ampliada = await screen.findByLabelText('Imagem ampliada');
  expect(ampliada.props.source.uri).toMatch(/um\.png$/);
  // This call comes from outside the rendered tree, so act is needed to apply the state change
  // before the next check.
  await act(async () => void globalThis.norvelPort?.back?.());
  expect(screen.queryByLabelText('Imagem ampliada')).toBeNull();
});

test.each([
  ['no picture', 200],
  ['a failed request', 500],
])('with %s the board takes no room', async (_, status) => {
  // Set before rendering, or the request could be answered before the fault is in place.
  if (status !== 200) await server.control.fault(MURAL, {status});
  await mostrar('<p>Sem imagem</p>');
  // A missing button proves nothing until the loading has ended.
  await waitFor(() => expect(screen.queryByLabelText('Carregando')).toBeNull());
  expect(screen.queryByRole('button')).toBeNull();
});
