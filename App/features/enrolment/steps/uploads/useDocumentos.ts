import {useState} from 'react';

import {answerOr} from '@/core/basics/quietly';
import {useSend} from '@/core/hooks/useSend';
import {documentPicker, type PickedDocument} from '@/core/platform/files/documentPicker';
import type {Documento, TipoDeDocumento} from './documentos';

/** The files that the applicant has chosen but not sent yet. */
export function useDocumentos() {
  const [documentos, setDocumentos] = useState<readonly Documento[]>([]);
  return {
    documentos,
    // A double tap gives the same file twice, so a file that is already in the list is ignored.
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

/** Opens the phone's file chooser. If the applicant closes it without choosing a file, nothing happens. */
export function useEscolhaDeArquivo({onEscolher, onSemArquivo}: Acoes) {
  // `useSend` ignores a second tap. The phone would refuse to open the file chooser twice and report an error.
  const {send} = useSend(async () => {
    const escolhidos = await answerOr([], () => documentPicker.pick());
    if (!escolhidos) return;
    if (escolhidos[0]) onEscolher(escolhidos[0]);
    else onSemArquivo();
  });
  return () => void send();
}
