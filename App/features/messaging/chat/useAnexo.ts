import {useRef, useState} from 'react';

import type {CentralAnexo} from '../../../api/main/anexosTypes';
import {useMainApi} from '../../../api/main/MainApi';
import type {CallConfig} from '../../../core/http/types';
import type {ArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';
import {useEnviando} from '../../../shared/attachments/envios';

/** Picked for a message; `uploaded` is how the attachment centre knows it. */
export type ArquivoDaMensagem = ArquivoAnexo<CentralAnexo>;

/** The one file of a message. What can't be stored leaves the list, so that no file shows that never goes out. */
export function useAnexo(
  onFalha: () => void,
  iniciais: ArquivoDaMensagem[] = [],
  /** Hears of each new list, also once the form has gone. */
  onLista?: (arquivos: ArquivoDaMensagem[]) => void,
) {
  const {postArquivoGeral, getMensagemAnexo} = useMainApi();
  const [arquivos, setArquivos] = useState(iniciais);
  const listados = useRef(arquivos);
  // One that was picked before the form was left may still be on its way.
  useEnviando(arquivos[0]);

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
    /** The properties of `AnexoComponent`. */
    campoAnexo: {arquivos, updateArquivosState, apiUploadArquivo},
    flEnviandoAnexo: arquivos.length > 0 && !anexo,
    /** What goes out with the message. */
    anexoDaMensagem: anexo ? {nmOriginalArquivo: anexo.nmOriginalArquivo, idCentralAnexo: anexo.id} : {},
    removerAnexo: () => updateArquivosState([]),
  };
}
