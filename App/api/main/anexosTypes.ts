import type {Codigo} from '../types';

/** The stored file: `name` is its hash, "." and the extension. */
export interface ArquivoEnviado {
  name: string;
  extension?: string;
  size?: number;
}

export interface RespostaUpload {
  file?: ArquivoEnviado;
}

/** A stored file as the attachment centre knows it. */
export interface CentralAnexo {
  id: Codigo;
  cdHash: string;
  /** The area that holds it, such as "arquivo-geral" or "resposta-topico". */
  dsPath: string;
  cdExtensao: string;
  /** The name that the user's file had. */
  nmOriginalArquivo?: string;
  tamanhoArquivo?: number | null;
}
