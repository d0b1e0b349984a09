/*
 * Tests the signed-in student's avatar inside the app, with a local server that can fail, hold and
 * list requests. The gallery is replaced by a fixed photo, so a test begins with the choice in the
 * sheet and follows it through the upload to the picture. Initials on the screen mean that no
 * photo is shown, and their disappearance is the sign of success. The port's values and the spies
 * are reset after each test, so that a refused permission doesn't reach the next one.
 */
import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {Text} from 'react-native';

import {croppedPhoto} from '@/core/platform/files/croppedPhoto';
import {norvelPort} from '@/core/platform/norvelPort';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {session} from '@/core/session/session';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {signIn} from '@/testing/signIn';
import {SharedAvatarUsuarioLogadoComponent} from './SharedAvatarUsuarioLogadoComponent';

const server = localServer();
const INICIAIS = 'CD';

const abrir = () =>
  renderInApp(<SharedAvatarUsuarioLogadoComponent flExibirEditarFoto />, {routes: ['AtualizarDadosScreen']});

/**
 * The options exist only in the opened sheet, so the pencil has to be pressed first.
 */
async function escolher(opcao: string) {
  await userEvent.press(await screen.findByRole('button', {name: 'Editar a foto'}));
  await userEvent.press(await screen.findByText(opcao));
}

beforeEach(() => {
  const foto = {uri: 'data:image/jpeg;base64,/9j/', mimeType: 'image/jpeg'};
  jest.spyOn(croppedPhoto, 'fromGallery').mockResolvedValue(foto);
});
afterEach(() => {
  norvelPort.values = {};
  jest.restoreAllMocks();
});

it('shows a new photo in place of the initials, also in the app bar of another screen', async () => {
  await renderInApp(
    <>
      <SharedAvatarUsuarioLogadoComponent />
      <SharedAvatarUsuarioLogadoComponent flExibirEditarFoto />
    </>,
  );
  // Only the second avatar has a pencil. The first stands for another screen's app bar and must
  // change without being touched.
  expect(await screen.findAllByText(INICIAIS)).toHaveLength(2);
  await escolher('Escolher uma foto');
  await waitFor(() => expect(screen.queryByText('Escolher uma foto')).toBeNull());
  // The photo appears after several requests, so this waits longer than the default of one second.
  await waitFor(() => expect(screen.queryByText(INICIAIS)).toBeNull(), {timeout: 4000});
});

it('brings the photo for which the phone had ended the app', async () => {
  const foto = {uri: 'data:image/jpeg;base64,/9j/', mimeType: 'image/jpeg'};
  const recover = jest.spyOn(croppedPhoto, 'recover').mockResolvedValue(foto);
  await abrir();
  expect(await screen.findByText(INICIAIS)).toBeTruthy();
  await waitFor(() => expect(screen.queryByText(INICIAIS)).toBeNull(), {timeout: 4000});
  // The key contains the student's code, which ties the recovered photo to its owner. Comparing
  // the whole list also proves that there was a single call.
  expect(recover.mock.calls).toEqual([['perfil 123456-7']]);
});

// A change needs each of these requests, so a failure of any one must close the sheet, show the
// message and keep the initials.
it.each(['postArquivoGeral', '/findBy/hash/', 'getAlterarImagemFotoPerfil'])(
  'tells when the photo could not be changed (%s)',
  async endpoint => {
    await server.control.fault(endpoint, {status: 500});
    await abrir();
    await escolher('Escolher uma foto');
    const texto = 'Não foi possível atualizar a foto. Por favor, tente novamente.';
    expect(await screen.findByText(texto, {}, {timeout: 3000})).toBeTruthy();
    expect(screen.getByText('ATENÇÃO!')).toBeTruthy();
    expect(screen.queryByText('Escolher uma foto')).toBeNull();
    expect(screen.getByText(INICIAIS)).toBeTruthy();
  },
);

it('leaves the next student on the phone her own photo', async () => {
  // Holding the upload keeps the first student's change under way while the session passes to the
  // next.
  await server.control.fault('postArquivoGeral', {hold: true});
  await abrir();
  await escolher('Escolher uma foto');
  // Signing out before the upload has arrived would leave nothing to hold.
  await waitFor(async () => expect(await server.control.received('postArquivoGeral')).toHaveLength(1));
  await session.signOut();
  await signIn('223456-1');
  await server.control.release();
  // The answered lookup shows that the held change went on after the release, so only its last
  // request remains to be ruled out.
  await waitFor(async () => expect((await server.control.received('/findBy/hash/'))[0]?.status).toBe(200));
  // A request that must not come can't be awaited, so a wrongly sent one gets 200 ms to arrive.
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(await server.control.received('getAlterarImagemFotoPerfil')).toEqual([]);
});

it('explains a refused camera', async () => {
  norvelPort.values = {permissions: {'android.permission.CAMERA': 'denied'}};
  await abrir();
  await escolher('Tirar uma foto');
  expect(await screen.findByText(/^Você não tem permissão de câmera\./, {}, {timeout: 3000})).toBeTruthy();
});

it("opens the student's data from the picture, not from the pencil", async () => {
  await abrir();
  // The pencil comes first, because the press on the picture leaves this screen.
  await userEvent.press(await screen.findByRole('button', {name: 'Editar a foto'}));
  expect(screen.queryByText('AtualizarDadosScreen')).toBeNull();
  await userEvent.press(screen.getByRole('button', {name: 'Dados pessoais'}));
  expect(await screen.findByText(/AtualizarDadosScreen/)).toBeTruthy();
});

it("takes another student's photo away at once", async () => {
  // Changes the user's record while the avatar stays mounted, so the old photo can't vanish merely
  // through a new mount.
  function Troca() {
    const {setUserDetail} = useGlobalContextService();
    return <Text onPress={() => setUserDetail({cdUsuario: '1', nmUsuario: 'Rui Sá'})}>Trocar</Text>;
  }
  await server.control.set('123456-7', 'foto', 1);
  await renderInApp(
    <>
      <SharedAvatarUsuarioLogadoComponent />
      <Troca />
    </>,
  );
  await screen.findByText('Trocar');
  await waitFor(() => expect(screen.queryByText(INICIAIS)).toBeNull());
  await userEvent.press(screen.getByText('Trocar'));
  // `getByText` doesn't wait: the new initials must be there right after the press, and a waiting
  // query would hide a photo that lingers.
  expect(screen.getByText('RS')).toBeTruthy();
});
