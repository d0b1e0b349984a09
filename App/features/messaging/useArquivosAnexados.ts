import {useRef, useState} from 'react';

import type {CallConfig} from '@/core/http/types';
import type {Draft} from '@/core/session/draftOf';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';

export interface ArquivosAnexados<Uploaded> {
  arquivos: ArquivoAnexo<Uploaded>[];
}

interface Options<Uploaded> {
  rascunho?: Draft<ArquivosAnexados<Uploaded>>;
  guardar: (fields: FormData, config: CallConfig) => Promise<Uploaded | undefined>;
  onFalha: () => void;
}

export function useArquivosAnexados<Uploaded>({rascunho, guardar, onFalha}: Options<Uploaded>) {
  const [arquivos, setArquivos] = useState<ArquivoAnexo<Uploaded>[]>([]);
  const listados = useRef(arquivos);

  const mostrar = (lista: readonly ArquivoAnexo<Uploaded>[]) => {
    listados.current = [...lista];
    setArquivos(listados.current);
  };
  useRestoredDraft(rascunho, guardado => mostrar(guardado?.arquivos ?? []));

  const updateArquivosState = (lista: readonly ArquivoAnexo<Uploaded>[], enviar?: () => void) => {
    mostrar(lista);
    // A restart ends an upload, and the message would then wait for its file for ever.
    rascunho?.save({arquivos: lista.filter(({uploaded}) => uploaded)});
    enviar?.();
  };

  return {
    arquivos,
    updateArquivosState,
    async apiUploadArquivo(
      fields: FormData,
      config: CallConfig,
      _index: number,
      _props: unknown,
      arquivo: ArquivoAnexo<Uploaded>,
    ): Promise<void> {
      const uploaded = await guardar(fields, config);
      if (!listados.current.includes(arquivo)) return;
      arquivo.uploaded = uploaded;
      // A file that couldn't be uploaded is removed, so that the student doesn't expect it to be sent.
      updateArquivosState(listados.current.filter(outro => outro !== arquivo || uploaded));
      if (!uploaded) onFalha();
    },
  };
}
