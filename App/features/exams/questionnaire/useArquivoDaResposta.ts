import {useEffect, useRef, useState} from 'react';

import {mainApi} from '@/api/main/MainApi';
import type {CallConfig} from '@/core/http/types';
import type {ArquivoDaResposta, RespostaProps} from './Alteracao';

interface Options extends Pick<RespostaProps, 'lerAlteracao' | 'onAlterar'> {
  avisar: (mensagem: string) => void;
}

/**
 * The file that the student picks as an answer. It is uploaded at once. The result of the upload is stored in the
 * object of that file, so that it can't be taken for the result of a file picked later.
 */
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
    // If the student has removed or replaced the file meanwhile, they see no error.
    else if (atuais.current.includes(arquivo))
      avisar('Ops! Tivemos um problema ao realizar o upload do arquivo.');
  };

  return {arquivos, updateArquivosState, apiUploadArquivo};
}
