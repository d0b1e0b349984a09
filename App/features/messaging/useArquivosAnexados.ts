import {useEffect, useRef, useState} from 'react';

import type {CallConfig} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import type {Draft} from '@/core/session/draftOf';
import {useRestoredDraft} from '@/core/session/useRestoredDraft';
import type {ArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';
import {trackedFile, waitForUpload} from '@/shared/attachments/uploads';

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
  // A ref, because an upload may end after `rascunho` has changed.
  const guardadosEm = useRef(rascunho);
  const [isSessaoAtual] = useState(captureSession);

  const mostrar = (lista: readonly ArquivoAnexo<Uploaded>[]) => {
    listados.current = [...lista];
    setArquivos(listados.current);
  };
  const updateArquivosState = (lista: readonly ArquivoAnexo<Uploaded>[], enviar?: () => void) => {
    mostrar(lista);
    guardadosEm.current?.save({arquivos: [...lista]});
    enviar?.();
  };

  async function aguardar(arquivo: ArquivoAnexo<Uploaded>, envio: Promise<unknown>): Promise<void> {
    await envio;
    if (!listados.current.includes(arquivo)) return;
    // A file that couldn't be uploaded is removed, so that the student doesn't expect it to be sent.
    updateArquivosState(listados.current.filter(outro => outro !== arquivo || outro.uploaded));
    if (!arquivo.uploaded) onFalha();
  }

  useRestoredDraft(rascunho, guardado => {
    // After a change of account `rascunho` is the next student's, and the files would move there.
    if (!isSessaoAtual()) return;
    const anterior = guardadosEm.current;
    guardadosEm.current = rascunho;
    if (guardado?.arquivos.length) {
      updateArquivosState(guardado.arquivos.map(trackedFile));
      for (const arquivo of listados.current)
        if (!arquivo.uploaded) void aguardar(arquivo, waitForUpload(arquivo));
    } else if (listados.current.length) {
      anterior?.forget();
      updateArquivosState(listados.current);
    }
  });
  // The next form waits for this one's upload, and its draft must not be overwritten.
  useEffect(() => () => void (listados.current = []), []);

  return {
    arquivos,
    updateArquivosState,
    apiUploadArquivo: (
      fields: FormData,
      config: CallConfig,
      _index: number,
      _props: unknown,
      arquivo: ArquivoAnexo<Uploaded>,
    ): Promise<void> =>
      aguardar(
        arquivo,
        guardar(fields, config).then(uploaded => (arquivo.uploaded = uploaded)),
      ),
  };
}
