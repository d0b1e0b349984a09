import {useRef, useState} from 'react';

import type {CentralAnexo} from '../../../api/main/anexosTypes';
import {useMainApi} from '../../../api/main/MainApi';
import type {CallConfig} from '../../../core/http/types';
import type {ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';

/** Picked for a message; `uploaded` is how the attachment centre knows it. */
type Arquivo = ArquivoAnexo<CentralAnexo>;

/** The one file of a message. What can't be stored leaves the list, so that no file shows that never goes out. */
export function useAnexo(onFalha: () => void) {
  const {postArquivoGeral, getMensagemAnexo} = useMainApi();
  const [arquivos, setArquivos] = useState<Arquivo[]>([]);
  const listados = useRef(arquivos);

  const updateArquivosState = (lista: Arquivo[], enviar?: () => void) => {
    listados.current = [...lista];
    setArquivos(listados.current);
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
    arquivo: Arquivo,
  ): Promise<void> {
    const registro = await guardar(fields, config);
    if (!listados.current.includes(arquivo)) return;
    arquivo.uploaded = registro;
    updateArquivosState(registro ? listados.current : []);
    if (!registro) onFalha();
  }

  const anexo = arquivos[0]?.uploaded;
  return {
    /** The properties of `AnexoComponent`. */
    campoAnexo: {arquivos, updateArquivosState, apiUploadArquivo},
    flEnviandoAnexo: arquivos.length > 0 && !anexo,
    /** What goes out with the message. */
    anexoDaMensagem: anexo ? {nmOriginalArquivo: anexo.nmOriginalArquivo, idCentralAnexo: anexo.id} : {},
    removerAnexo: () => updateArquivosState([]),
  };
}
