import {useState} from 'react';

import {useSend} from '../../../../core/hooks/useSend';
import {documentPicker, type PickedDocument} from '../../../../core/platform/files/documentPicker';
import {answerOr} from '../../../../core/platform/quietly';
import type {Documento, TipoDeDocumento} from './documentos';

/** The files that wait to be sent. */
export function useDocumentos() {
  const [documentos, setDocumentos] = useState<readonly Documento[]>([]);
  return {
    documentos,
    // The second of two taps brings the same file once more.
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
  /** The chooser gave no file. */
  onSemArquivo: () => void;
}

/** Opens the phone's file chooser. Whoever closes it changes nothing. */
export function useEscolhaDeArquivo({onEscolher, onSemArquivo}: Acoes) {
  // A chooser that is already open would refuse the second of two taps.
  const {send} = useSend(async () => {
    const escolhidos = await answerOr([], () => documentPicker.pick());
    if (!escolhidos) return;
    if (escolhidos[0]) onEscolher(escolhidos[0]);
    else onSemArquivo();
  });
  return () => void send();
}
