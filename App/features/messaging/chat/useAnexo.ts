import {useRef, useState} from 'react';

import type {CentralAnexo} from '@/api/main/anexosTypes';
import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {useIsUploading} from '@/shared/attachments/uploads';

/** A file that the student has picked for a message. `uploaded` is the server's record of the file. */
export type ArquivoDaMensagem = ArquivoAnexo<CentralAnexo>;

/**
 * The attachment of a message, which is a single file. If its upload fails, it is removed from the form, so that the
 * student doesn't expect it to be sent.
 */
export function useAnexo(
  onFalha: () => void,
  iniciais: ArquivoDaMensagem[] = [],
  /** Called after each change of the list of files, even if the form has been closed. */
  onLista?: (arquivos: ArquivoDaMensagem[]) => void,
) {
  const {postArquivoGeral, getMensagemAnexo} = mainApi();
  const [arquivos, setArquivos] = useState(iniciais);
  const listados = useRef(arquivos);
  // Renders the form again when the upload of the file ends. The upload may have begun before the student left the
  // form and returned.
  useIsUploading(arquivos[0]);

  const updateArquivosState = (lista: ArquivoDaMensagem[], enviar?: () => void) => {
    listados.current = [...lista];
    setArquivos(listados.current);
    onLista?.(listados.current);
    enviar?.();
  };

  async function guardar(fields: FormData, config: CallConfig): Promise<CentralAnexo | undefined> {
    const envio = await postArquivoGeral({fields, config});
    const hash = envio.ok && envio.data?.file?.name?.split('.')[0];
    if (!hash) return undefined;
    const registro = await getMensagemAnexo({hash});
    return registro.ok && registro.data?.id ? registro.data : undefined;
  }

  async function apiUploadArquivo(
    fields: FormData,
    config: CallConfig,
    _index: number,
    _props: unknown,
    arquivo: ArquivoDaMensagem,
  ): Promise<void> {
    const registro = await guardar(fields, config);
    if (!listados.current.includes(arquivo)) return;
    arquivo.uploaded = registro;
    updateArquivosState(registro ? listados.current : []);
    if (!registro) onFalha();
  }

  const anexo = arquivos[0]?.uploaded;
  return {
    /** Pass these properties to `AnexoComponent`, with which the student picks the file. */
    campoAnexo: {arquivos, updateArquivosState, apiUploadArquivo},
    flEnviandoAnexo: arquivos.length > 0 && !anexo,
    /** The fields of the message that refer to its attachment. */
    anexoDaMensagem: anexo ? {nmOriginalArquivo: anexo.nmOriginalArquivo, idCentralAnexo: anexo.id} : {},
    removerAnexo: () => updateArquivosState([]),
  };
}
