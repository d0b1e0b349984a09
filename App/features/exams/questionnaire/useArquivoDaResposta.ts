import {useEffect, useRef, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import type {ArquivoDaResposta, RespostaProps} from './Alteracao';

interface Options extends Pick<RespostaProps, 'lerAlteracao' | 'onAlterar'> {
  avisar: (mensagem: string) => void;
}

/** The result of the upload is stored in the file's own object, so that a file picked later can't get it. */
export function useArquivoDaResposta({lerAlteracao, onAlterar, avisar}: Options) {
  const api = mainApi();
  const [arquivos, setArquivos] = useState<ArquivoDaResposta[]>(() => {
    const alteracao = lerAlteracao();
    return alteracao && 'arquivo' in alteracao ? [alteracao.arquivo] : [];
  });
  const atuais = useRef(arquivos);

  useEffect(
    () => () => {
      atuais.current = [];
    },
    [],
  );

  const updateArquivosState = (novos: ArquivoDaResposta[], enviar?: () => void) => {
    atuais.current = [...novos];
    setArquivos(atuais.current);
    const [arquivo] = novos;
    onAlterar(arquivo && {arquivo});
    enviar?.();
  };

  const apiUploadArquivo = async (fields: FormData, config: CallConfig, index: number) => {
    const arquivo = atuais.current[index];
    if (!arquivo) return;
    const {ok, data} = await api.responderQuestaoAnexo({fields, config});
    if (ok && data?.file) arquivo.uploaded = data.file;
    // A file that was removed or replaced meanwhile needs no error.
    else if (atuais.current.includes(arquivo))
      avisar('Ops! Tivemos um problema ao realizar o upload do arquivo.');
  };

  return {arquivos, updateArquivosState, apiUploadArquivo};
}
