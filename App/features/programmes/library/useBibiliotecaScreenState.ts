/*
 * Loads the permitted libraries and opens the one pressed. A fixed link is opened at once. For the
 * others the key is claimed, the server is asked for a link, and the answer is used only if the
 * session is still the same. Opening and error messages then also depend on the screen still being
 * on top, so a late answer does not disturb another screen.
 */
import {mainApi} from '@/api/main/MainApi';
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {useLoad} from '@/core/hooks/useLoad';
import {useOnTop} from '@/core/hooks/useOnTop';
import {screenEvents} from '@/core/log/screenEvents';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {isText} from '@/core/texts/values';
import {buscarPermissoesSistema} from '@/shared/access/permissoes';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import {type Biblioteca, bibliotecasDe, detalheDaFalha, enderecoNoLog} from './bibliotecas';

const {logEvent, useLogOpening} = screenEvents('BibliotecaScreen');

export function useBibiliotecaScreenState() {
  useLogOpening();
  const {cdUsuario} = useGlobalContextService();
  const {getMinhaBiblioteca} = mainApi();
  const {abrirSomenteLink} = useDownloadState();
  const {notify} = useSharedMensagemModalProvider();
  const {busyKeys, claim, release} = useBusyItems<string>();
  const isOnTop = useOnTop();

  // The user code is the key of the load because the list depends on it: one link contains it.
  const bibliotecas = useLoad(
    async () => ({ok: true, data: bibliotecasDe(await buscarPermissoesSistema(), cdUsuario)}),
    {key: cdUsuario},
  );

  // An undefined detail takes the default sentence, so the result of detalheDaFalha can be passed
  // on unchecked. The function is also handed to abrirSomenteLink.
  function exibirMensagemErro(detalhe = 'Por favor, tente novamente.') {
    if (isOnTop()) notify('ATENÇÃO!', `Não foi possível carregar o acesso à biblioteca. ${detalhe}`);
  }

  // Both ways of opening meet here, so every opened address is logged through enderecoNoLog.
  // Opening does not wait for the log.
  function abrir(biblioteca: Biblioteca, endereco: string) {
    void logEvent('CLICOU', {
      conteudo: ` ACESSO ${biblioteca.dsLabel.toUpperCase()}`,
      retorno: enderecoNoLog(biblioteca, endereco),
    });
    return abrirSomenteLink(endereco, exibirMensagemErro);
  }

  async function onAbrirBiblioteca(biblioteca: Biblioteca) {
    if (biblioteca.dsLink !== undefined) return abrir(biblioteca, biblioteca.dsLink);
    // If the key cannot be claimed, the press is ignored, so one library does not start two
    // requests at a time.
    if (!claim(biblioteca.key)) return;
    // Taken before the request, so that the check after it can tell whether the session has
    // changed meanwhile.
    const isCurrent = captureSession();
    const answer = await getMinhaBiblioteca();
    // Signing out cancels the request, which is no error to show.
    if (!isCurrent()) return;
    // This is false if the request failed and undefined if it brought no link; isText turns both
    // down.
    const endereco = answer.ok && answer.data?.linkAcesso;
    if (!isText(endereco)) exibirMensagemErro(detalheDaFalha(answer.data));
    else if (isOnTop()) await abrir(biblioteca, endereco);
    // Released only after the link has been opened or the error shown, so the row stays busy until
    // then.
    release(biblioteca.key);
  }

  return {bibliotecas, ocupados: busyKeys, onAbrirBiblioteca};
}
