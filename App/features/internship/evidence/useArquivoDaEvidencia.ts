/*
 * Holds the one file chosen for an evidence and offers the ways to choose it: camera, gallery or
 * document chooser. All three run through the same useSend, so they share one guard against a
 * second chooser. A result replaces the file held before, while a cancelled or failed choice
 * leaves it as it was. Failures are told through avisar, which the caller supplies.
 */
import {useState} from 'react';

import {NO_CAMERA_PERMISSION, requestSinglePermission} from '@/core/device/permissionUtil';
import {useSend} from '@/core/hooks/useSend';
import {type CroppedPhoto, croppedPhoto} from '@/core/platform/files/croppedPhoto';
import {documentPicker} from '@/core/platform/files/documentPicker';
import {Permissions} from '@/core/platform/phone/permissionTypes';
import {type ArquivoAnexo, createArquivoAnexo} from '@/shared/attachments/ArquivoAnexo';

/** In bytes. */
const LIMITE = 10_485_760;

/** Which of them a zip file has depends on the phone. */
export const ZIP = ['application/zip', 'application/x-zip-compressed', 'application/octet-stream'];
export const PDF = ['application/pdf'];

const FALHA_FOTO = 'Ocorreu um erro ao escolher a imagem.';
const FALHA_UPLOAD = 'Ocorreu um erro ao realizar o upload do arquivo.';
const TENTE_NOVAMENTE = 'Por favor, tente novamente.';

export interface ArquivoDaEvidencia extends ArquivoAnexo<never> {
  /** The form shows a photo itself, but only the name of other files. */
  flFoto: boolean;
}

/**
 * An address ending in "/evidencia.jpg" gives the name "evidencia.jpg"; one without a .jpg or
 * .jpeg ending gives "foto.jpg".
 */
const daFoto = ({uri, mimeType}: CroppedPhoto): ArquivoDaEvidencia => ({
  // In a web browser, the address of a picture contains no file name.
  ...createArquivoAnexo({uri, name: /[^/]+\.jpe?g$/i.exec(uri)?.[0] ?? 'foto.jpg', mimeType}),
  flFoto: true,
});

export function useArquivoDaEvidencia(avisar: (dsTitulo: string, dsMensagem: string) => void) {
  const [arquivo, setArquivo] = useState<ArquivoDaEvidencia>();
  // The phone fails if a second file chooser is opened.
  const {send: escolher} = useSend((aberto: () => Promise<void>) => aberto());

  // No photo and no exception means that nothing is left to say: the choice was dropped, or
  // fotografar has already told about the missing permission. The parameter hides the outer
  // escolher, so this runs inside the guard and doesn't enter it again.
  const usarFoto = async (escolher: () => Promise<CroppedPhoto | undefined>) => {
    try {
      const foto = await escolher();
      if (foto) setArquivo(daFoto(foto));
    } catch {
      avisar(FALHA_FOTO, TENTE_NOVAMENTE);
    }
  };

  // No list at all ends quietly, whereas an empty list is reported as a failure.
  const usarDocumento = async (tipos: readonly string[]) => {
    try {
      const escolhidos = await documentPicker.pick(tipos);
      if (!escolhidos) return;
      const [documento] = escolhidos;
      // An unknown size counts as 0 and passes. The limit itself is already too much: 10,485,759
      // bytes are accepted, 10,485,760 are not.
      if (!documento) avisar(FALHA_UPLOAD, TENTE_NOVAMENTE);
      else if ((documento.size ?? 0) >= LIMITE)
        avisar(FALHA_UPLOAD, 'Ops! O tamanho do arquivo escolhido é maior que o limite suportado.(10 MB)');
      else setArquivo({...createArquivoAnexo(documento), flFoto: false});
    } catch {
      avisar(FALHA_UPLOAD, TENTE_NOVAMENTE);
    }
  };

  // Gives undefined after a refused permission instead of throwing, because the catch in usarFoto
  // would add a second, less exact message.
  const fotografar = async () => {
    if ((await requestSinglePermission(Permissions.camera, false)) === 'granted')
      return croppedPhoto.fromCamera('evidencia');
    avisar(FALHA_FOTO, NO_CAMERA_PERMISSION);
  };

  return {
    arquivo,
    onAbrirCamera: () => void escolher(() => usarFoto(fotografar)),
    onEscolherFoto: () => void escolher(() => usarFoto(croppedPhoto.fromGallery)),
    onEscolherArquivo: (tipos: readonly string[]) => void escolher(() => usarDocumento(tipos)),
    onRemover: () => setArquivo(undefined),
  };
}
