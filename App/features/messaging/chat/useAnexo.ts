/*
 * Uploads the file of a message and gives the fields by which the message refers to it.
 */
import type {CentralAnexo} from '@/api/main/anexosTypes';
import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import type {Draft} from '@/core/session/draftOf';
import {type ArquivosAnexados, useArquivosAnexados} from '../useArquivosAnexados';

export function useAnexo(onFalha: () => void, rascunho?: Draft<ArquivosAnexados<CentralAnexo>>) {
  const {postArquivoGeral, getMensagemAnexo} = mainApi();

  async function guardar(fields: FormData, config: CallConfig): Promise<CentralAnexo | undefined> {
    // Storing takes two requests. The upload answers with a file name, and the part before its
    // first dot is the hash that finds the record: `a1b2.pdf` gives `a1b2`.
    const envio = await postArquivoGeral({fields, config});
    const hash = envio.ok && envio.data?.file?.name?.split('.')[0];
    // A failed upload and an answer without a name both end here, before the second request.
    if (!hash) return undefined;
    const registro = await getMensagemAnexo({hash});
    return registro.ok && registro.data?.id ? registro.data : undefined;
  }

  const campoAnexo = useArquivosAnexados({rascunho, guardar, onFalha});
  const {arquivos, updateArquivosState} = campoAnexo;
  const anexo = arquivos[0]?.uploaded;
  // Only the first file counts, and as long as it has no record it is reported as uploading.
  // Without a record `anexoDaMensagem` is an empty object, so spreading it into a request adds no
  // fields.
  return {
    campoAnexo,
    flEnviandoAnexo: arquivos.length > 0 && !anexo,
    anexoDaMensagem: anexo ? {nmOriginalArquivo: anexo.nmOriginalArquivo, idCentralAnexo: anexo.id} : {},
    removerAnexo: () => updateArquivosState([]),
  };
}
