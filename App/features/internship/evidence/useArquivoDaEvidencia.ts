import {useState} from 'react';

import {requestSinglePermission, SEM_PERMISSAO_CAMERA} from '../../../core/device/permissionUtil';
import {useSend} from '../../../core/hooks/useSend';
import {type CroppedPhoto, croppedPhoto} from '../../../core/platform/files/croppedPhoto';
import {documentPicker} from '../../../core/platform/files/documentPicker';
import {Permissions} from '../../../core/platform/phone/permissionTypes';
import {type ArquivoAnexo, criarArquivoAnexo} from '../../../shared/attachments/ArquivoAnexo';

/** Bytes; a file has to be smaller. */
const LIMITE = 10_485_760;

/** Phones disagree on what a zip file is. */
export const ZIP = ['application/zip', 'application/x-zip-compressed', 'application/octet-stream'];
export const PDF = ['application/pdf'];

const FALHA_FOTO = 'Ocorreu um erro ao escolher a imagem.';
const FALHA_UPLOAD = 'Ocorreu um erro ao realizar o upload do arquivo.';
const TENTE_NOVAMENTE = 'Por favor, tente novamente.';

export interface ArquivoDaEvidencia extends ArquivoAnexo<never> {
  /** A picture shows itself, any other file its name. */
  flFoto: boolean;
}

const daFoto = ({uri, mimeType}: CroppedPhoto): ArquivoDaEvidencia => ({
  // The browser gives its pictures an address without a name.
  ...criarArquivoAnexo({uri, name: /[^/]+\.jpe?g$/i.exec(uri)?.[0] ?? 'foto.jpg', mimeType}),
  flFoto: true,
});

/** The one file of a piece of evidence: a photo, or what the student picks among his files. */
export function useArquivoDaEvidencia(avisar: (dsTitulo: string, dsMensagem: string) => void) {
  const [arquivo, setArquivo] = useState<ArquivoDaEvidencia>();
  // The phone opens one chooser at a time, and fails on a second one.
  const {send: escolher} = useSend((aberto: () => Promise<void>) => aberto());

  const usarFoto = async (escolher: () => Promise<CroppedPhoto | undefined>) => {
    try {
      const foto = await escolher();
      if (foto) setArquivo(daFoto(foto));
    } catch {
      avisar(FALHA_FOTO, TENTE_NOVAMENTE);
    }
  };

  const usarDocumento = async (tipos: readonly string[]) => {
    try {
      const escolhidos = await documentPicker.pick(tipos);
      if (!escolhidos) return;
      const [documento] = escolhidos;
      if (!documento) avisar(FALHA_UPLOAD, TENTE_NOVAMENTE);
      else if ((documento.size ?? 0) >= LIMITE)
        avisar(FALHA_UPLOAD, 'Ops! O tamanho do arquivo escolhido é maior que o limite suportado.(10 MB)');
      else setArquivo({...criarArquivoAnexo(documento), flFoto: false});
    } catch {
      avisar(FALHA_UPLOAD, TENTE_NOVAMENTE);
    }
  };

  const fotografar = async () => {
    if ((await requestSinglePermission(Permissions.camera, false)) === 'granted')
      return croppedPhoto.fromCamera('evidencia');
    avisar(FALHA_FOTO, SEM_PERMISSAO_CAMERA);
  };

  return {
    arquivo,
    onAbrirCamera: () => void escolher(() => usarFoto(fotografar)),
    onEscolherFoto: () => void escolher(() => usarFoto(croppedPhoto.fromGallery)),
    onEscolherArquivo: (tipos: readonly string[]) => void escolher(() => usarDocumento(tipos)),
    onRemover: () => setArquivo(undefined),
  };
}
