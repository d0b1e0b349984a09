import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {useBusyItems} from '../../../core/hooks/useBusyItems';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {isTexto} from '../../../core/texts/values';
import {buscarPermissoesSistema} from '../../../shared/access/permissoes';
import {useDownloadState} from '../../../shared/files/useDownloadState';
import {useSharedMensagemModalProvider} from '../../../shared/messages/useSharedMensagemModalProvider';
import {type Biblioteca, bibliotecasDe, detalheDaFalha, enderecoNoLog} from './bibliotecas';

const {registrar, useAcessoTela} = eventosDaTela('BibliotecaScreen');

/** The libraries that the student may use. A tap opens a library outside the app. */
export function useBibiliotecaScreenState() {
  useAcessoTela();
  const {cdUsuario} = useGlobalContextService();
  const {getMinhaBiblioteca} = useMainApi();
  const {abrirSomenteLink} = useDownloadState();
  const {avisar} = useSharedMensagemModalProvider();
  const {ocupados, ocupar, liberar} = useBusyItems<string>();
  const isOnTop = useOnTop();

  const bibliotecas = useLoad(
    async () => ({ok: true, data: bibliotecasDe(await buscarPermissoesSistema(), cdUsuario)}),
    {key: cdUsuario},
  );

  function exibirMensagemErro(detalhe = 'Por favor, tente novamente.') {
    if (isOnTop()) avisar('ATENÇÃO!', `Não foi possível carregar o acesso à biblioteca. ${detalhe}`);
  }

  function abrir(biblioteca: Biblioteca, endereco: string) {
    void registrar('CLICOU', {
      conteudo: ` ACESSO ${biblioteca.dsLabel.toUpperCase()}`,
      retorno: enderecoNoLog(biblioteca, endereco),
    });
    return abrirSomenteLink(endereco, exibirMensagemErro);
  }

  async function onAbrirBiblioteca(biblioteca: Biblioteca) {
    if (biblioteca.dsLink !== undefined) return abrir(biblioteca, biblioteca.dsLink);
    if (!ocupar(biblioteca.key)) return;
    const isCurrent = naSessao();
    const answer = await getMinhaBiblioteca();
    // Signing out cancels the request. Without this check the login screen would show that as an error.
    if (!isCurrent()) return;
    const endereco = answer.ok && answer.data?.linkAcesso;
    if (!isTexto(endereco)) exibirMensagemErro(detalheDaFalha(answer.data));
    else if (isOnTop()) await abrir(biblioteca, endereco);
    liberar(biblioteca.key);
  }

  return {bibliotecas, ocupados, onAbrirBiblioteca};
}
