import type {EvidenciaEstagio} from '../../../api/main/ambiente/estagioTypes';
import type {ArquivoParaAbrir} from '../../../shared/files/baixarAbrirArquivo';
import {TipoEvidencia} from './tiposDeEvidencia';

interface Abertura {
  dsBotao: string;
  /** How the file is saved; without one the link opens outside the app. */
  arquivo?: Pick<ArquivoParaAbrir, 'nmArquivo'>;
  /** The picture shows itself. */
  flFigura?: boolean;
}

/** How a piece of evidence is opened; nothing for one of an unknown kind. */
export function aberturaDa({dsTipoEvidencia, dsLink}: EvidenciaEstagio): Abertura | undefined {
  switch (dsTipoEvidencia) {
    case TipoEvidencia.PDF:
      return {dsBotao: 'Baixar arquivo (.pdf)', arquivo: {nmArquivo: 'evidencia.pdf'}};
    case TipoEvidencia.VIDEO:
      return {dsBotao: 'Abrir link'};
    case TipoEvidencia.IMAGEM:
      return /\.zip/i.test(String(dsLink))
        ? {dsBotao: 'Baixar arquivo (.zip)', arquivo: {nmArquivo: 'evidencia.zip'}}
        : {dsBotao: 'Baixar imagem', arquivo: {nmArquivo: 'evidencia.jpg'}, flFigura: true};
  }
}
