/*
 * Returns the handler that downloads an attachment of a message. It registers the attachment as
 * clicked, asks for its address and leaves fetching and showing the file to `FileManager`. The
 * attachment's id links the start with the end callback.
 */
import {useOnTop} from '@/core/hooks/useOnTop';
import {FileManager} from '@/shared/files/FileManager';
import {numberForFileName} from '@/shared/files/numberForFileName';
import type {useBaseComponent} from '@/shared/screens/useBaseComponent';
import {type AnexoDaMensagem, buscarEndereco} from './anexosDaConversa';

interface Options extends Pick<
  ReturnType<typeof useBaseComponent>,
  'adicionarItemClicado' | 'onEndDownloadCallback'
> {
  avisar: (mensagem: string) => void;
}

export function useDownloadDeAnexo({adicionarItemClicado, onEndDownloadCallback, avisar}: Options) {
  const naTela = useOnTop();

  return async (arquivo: AnexoDaMensagem) => {
    const {idCentralAnexo, nmOriginalArquivo} = arquivo;
    adicionarItemClicado(idCentralAnexo);
    const dsUrl = await buscarEndereco(arquivo);
    if (!dsUrl) {
      avisar('Não foi possível efetuar o download.');
      // The id was registered before the address was requested, so this path has to report the
      // end, too; `FileManager` never gets the callback here.
      onEndDownloadCallback(undefined, idCentralAnexo);
      return;
    }
    const manager = new FileManager(`${numberForFileName()}_${nmOriginalArquivo}`, naTela);
    await manager.pdfFetchSaveOrPreview(dsUrl, avisar, onEndDownloadCallback, idCentralAnexo);
  };
}
