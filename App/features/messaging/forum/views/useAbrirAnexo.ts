/*
 * Fetches a download link for an attachment and hands it to `FileManager`, which saves or previews
 * the file; without a link the user gets an alert.
 */
import type {CentralAnexo} from '@/api/main/anexosTypes';
import {mainApi} from '@/api/main/MainApi';
import {useOnTop} from '@/core/hooks/useOnTop';
import {useSend} from '@/core/hooks/useSend';
import {FileManager} from '@/shared/files/FileManager';
import {usePagina} from '../page/PaginaContext';
import {nomeDoDownload} from '../posts/nomeDoDownload';

export function useAbrirAnexo(arquivo: CentralAnexo, flDoTopico: boolean) {
  const {alertar} = usePagina();
  const isOnTop = useOnTop();
  const {send, flEnviando} = useSend(async () => {
    const {getForumAnexoLink, getForumRespostaAnexoLink} = mainApi();
    const {dsPath, cdHash, cdExtensao} = arquivo;
    const buscarLink = flDoTopico ? getForumAnexoLink : getForumRespostaAnexoLink;
    const link = await buscarLink({path: dsPath, hash: `${cdHash}.${cdExtensao}`});
    // False when the request failed; an empty link is treated the same way.
    const dsUrl = link.ok && link.data;
    if (!dsUrl) return alertar('Não foi possível efetuar o download.');
    // Wraps the callback in a promise so that `flEnviando` stays true until `FileManager` reports
    // the end, not just until the link arrives.
    await new Promise<void>(fim => {
      const manager = new FileManager(nomeDoDownload(arquivo), isOnTop);
      void manager.pdfFetchSaveOrPreview(dsUrl, alertar, () => fim());
    });
  });
  return {abrir: () => void send(), flAbrindo: flEnviando};
}
