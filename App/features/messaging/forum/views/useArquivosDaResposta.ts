/*
 * Manages the files attached to an answer, adding to `useArquivosAnexados` the upload endpoint,
 * the draft and a flag that holds back sending while uploads run. An edit takes no draft files, so
 * those of an unsent new answer stay out of it.
 */
import {useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useArquivosAnexados} from '../../useArquivosAnexados';
import {usePagina} from '../page/PaginaContext';

export function useArquivosDaResposta(flEdicao: boolean) {
  const {alertar, rascunhoDosArquivos} = usePagina();
  // A count rather than a flag, because uploads can overlap: with two running, the first to finish
  // leaves 1 and sending stays blocked.
  const [nrEnvios, setEnvios] = useState(0);
  const {arquivos, updateArquivosState, apiUploadArquivo} = useArquivosAnexados({
    rascunho: flEdicao ? undefined : rascunhoDosArquivos,
    async guardar(fields, config) {
      const {ok, data} = await mainApi().saveForumRespostaAnexo({fields, config});
      return ok && data?.file?.name ? data.file : undefined;
    },
    onFalha: () => alertar('Ops! Tivemos um problema ao fazer o upload do arquivo.'),
  });

  return {
    arquivos,
    // A picked file is in the list a moment before its upload begins, and an answer sent then would lack it.
    flEnviandoAnexo: nrEnvios > 0 || arquivos.some(({uploaded}) => !uploaded),
    limparArquivos: () => updateArquivosState([]),
    updateArquivosState,
    apiUploadArquivo: async (...envio: Parameters<typeof apiUploadArquivo>) => {
      setEnvios(antes => antes + 1);
      try {
        await apiUploadArquivo(...envio);
      } finally {
        // Runs even if the upload throws; otherwise the count would stay above zero and sending
        // would stay blocked.
        setEnvios(antes => antes - 1);
      }
    },
  };
}
