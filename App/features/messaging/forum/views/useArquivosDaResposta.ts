import {useRef, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import {usePagina} from '../page/PaginaContext';
import type {ArquivoDaResposta} from '../page/vincularArquivos';

export function useArquivosDaResposta() {
  const {alertar} = usePagina();
  const [arquivos, setArquivos] = useState<ArquivoDaResposta[]>([]);
  const [nrEnvios, setEnvios] = useState(0);
  const listados = useRef(arquivos);

  const mudar = (lista: readonly ArquivoDaResposta[]) => {
    listados.current = [...lista];
    setArquivos(listados.current);
  };

  async function apiUploadArquivo(
    fields: FormData,
    config: CallConfig,
    _index: number,
    _props: unknown,
    arquivo: ArquivoDaResposta,
  ): Promise<void> {
    const isListado = () => listados.current.includes(arquivo);
    const {ok, data} = await mainApi().saveForumRespostaAnexo({fields, config});
    if (!isListado()) return;
    if (ok && data?.file?.name) {
      arquivo.uploaded = data.file;
      mudar(listados.current);
      return;
    }
    mudar(listados.current.filter(outro => outro !== arquivo));
    alertar('Ops! Tivemos um problema ao fazer o upload do arquivo.');
  }

  return {
    arquivos,
    // A picked file is in the list a moment before its upload begins, and an answer sent then would lack it.
    flEnviandoAnexo: nrEnvios > 0 || arquivos.some(({uploaded}) => !uploaded),
    limparArquivos: () => mudar([]),
    updateArquivosState: (lista: ArquivoDaResposta[], enviar?: () => void) => {
      mudar(lista);
      enviar?.();
    },
    apiUploadArquivo: async (...envio: Parameters<typeof apiUploadArquivo>) => {
      setEnvios(antes => antes + 1);
      try {
        await apiUploadArquivo(...envio);
      } finally {
        setEnvios(antes => antes - 1);
      }
    },
  };
}
