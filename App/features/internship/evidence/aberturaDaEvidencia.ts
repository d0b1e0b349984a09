import type {EvidenciaEstagio} from '@/api/main/ambiente/estagioTypes';
import type {FileToOpen} from '@/shared/files/baixarAbrirArquivo';
import {TipoEvidencia} from './tiposDeEvidencia';

interface Abertura {
  dsBotao: string;
  /** The name under which the file is downloaded. If it is absent, the link opens outside the app. */
  arquivo?: Pick<FileToOpen, 'fileName'>;
  /** Whether the sheet shows the picture itself above the button. */
  flFigura?: boolean;
}

/** How the app opens a piece of evidence. Undefined if its kind is unknown. */
export function aberturaDa({dsTipoEvidencia, dsLink}: EvidenciaEstagio): Abertura | undefined {
  switch (dsTipoEvidencia) {
    case TipoEvidencia.PDF:
      return {dsBotao: 'Baixar arquivo (.pdf)', arquivo: {fileName: 'evidencia.pdf'}};
    case TipoEvidencia.VIDEO:
      return {dsBotao: 'Abrir link'};
    case TipoEvidencia.IMAGEM:
      return /\.zip/i.test(String(dsLink))
        ? {dsBotao: 'Baixar arquivo (.zip)', arquivo: {fileName: 'evidencia.zip'}}
        : {dsBotao: 'Baixar imagem', arquivo: {fileName: 'evidencia.jpg'}, flFigura: true};
  }
}
