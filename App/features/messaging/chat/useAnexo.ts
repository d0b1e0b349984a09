import {useRef, useState} from 'react';

import type {CentralAnexo} from '@/api/main/anexosTypes';
import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';

type ArquivoDaMensagem = ArquivoAnexo<CentralAnexo>;

export function useAnexo(onFalha: () => void) {
  const {postArquivoGeral, getMensagemAnexo} = mainApi();
  const [arquivos, setArquivos] = useState<ArquivoDaMensagem[]>([]);
  const listados = useRef(arquivos);

  const updateArquivosState = (lista: ArquivoDaMensagem[], enviar?: () => void) => {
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
    arquivo: ArquivoDaMensagem,
  ): Promise<void> {
    const registro = await guardar(fields, config);
    if (!listados.current.includes(arquivo)) return;
    arquivo.uploaded = registro;
    // A file that couldn't be uploaded is removed, so that the student doesn't expect it to be sent.
    updateArquivosState(registro ? listados.current : []);
    if (!registro) onFalha();
  }

  const anexo = arquivos[0]?.uploaded;
  return {
    campoAnexo: {arquivos, updateArquivosState, apiUploadArquivo},
    flEnviandoAnexo: arquivos.length > 0 && !anexo,
    anexoDaMensagem: anexo ? {nmOriginalArquivo: anexo.nmOriginalArquivo, idCentralAnexo: anexo.id} : {},
    removerAnexo: () => updateArquivosState([]),
  };
}
