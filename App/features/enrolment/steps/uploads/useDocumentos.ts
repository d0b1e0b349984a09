import {useState} from 'react';

import {answerOr} from '@/core/basics/quietly';
import {useSend} from '@/core/hooks/useSend';
import {documentPicker, type PickedDocument} from '@/core/platform/files/documentPicker';
import type {Documento, TipoDeDocumento} from './documentos';

export function useDocumentos() {
  const [documentos, setDocumentos] = useState<readonly Documento[]>([]);
  return {
    documentos,
    // A double tap gives the same file twice.
    adicionar: (arquivo: PickedDocument, tipo: TipoDeDocumento) =>
      setDocumentos(antes =>
        antes.some(documento => documento.arquivo === arquivo) ? antes : [...antes, {arquivo, tipo}],
      ),
    onRemoverDocumento: (removido: Documento) =>
      setDocumentos(antes => antes.filter(documento => documento !== removido)),
  };
}

interface Acoes {
  onEscolher: (arquivo: PickedDocument) => void;
  /** Called if the file chooser fails, but not if the applicant closes it. */
  onSemArquivo: () => void;
}

export function useEscolhaDeArquivo({onEscolher, onSemArquivo}: Acoes) {
  // A second tap would open the file chooser twice, which the phone refuses with an error.
  const {send} = useSend(async () => {
    const escolhidos = await answerOr([], () => documentPicker.pick());
    if (!escolhidos) return;
    if (escolhidos[0]) onEscolher(escolhidos[0]);
    else onSemArquivo();
  });
  return () => void send();
}
