/*
 * Decides from the type and link of a saved evidence how it is opened: the button's text, the name
 * for a download and whether the picture is shown.
 */
import type {EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import type {FileToOpen} from '@/shared/files/baixarAbrirArquivo';
import {TipoEvidencia} from './tiposDeEvidencia';

interface Abertura {
  dsBotao: string;
  /** Without it the link opens outside the app. */
  arquivo?: Pick<FileToOpen, 'fileName'>;
  /** The picture itself is shown above the button. */
  flFigura?: boolean;
}

/**
 * A type outside the three cases gives undefined, so callers must cope with having no button.
 */
export function aberturaDa({dsTipoEvidencia, dsLink}: EvidenciaEstagio): Abertura | undefined {
  switch (dsTipoEvidencia) {
    case TipoEvidencia.PDF:
      return {dsBotao: 'Baixar arquivo (.pdf)', arquivo: {fileName: 'evidencia.pdf'}};
    case TipoEvidencia.VIDEO:
      return {dsBotao: 'Abrir link'};
    case TipoEvidencia.IMAGEM:
      // Zip files are sent under the image type, so only the link tells them apart. A missing link
      // becomes the text "undefined", doesn't match and counts as a picture.
      return /\.zip/i.test(String(dsLink))
        ? {dsBotao: 'Baixar arquivo (.zip)', arquivo: {fileName: 'evidencia.zip'}}
        : {dsBotao: 'Baixar imagem', arquivo: {fileName: 'evidencia.jpg'}, flFigura: true};
  }
}
