import type {Codigo} from '../types';

export interface ArquivoEnviado {
  /** The file's hash, a dot and the extension. */
  name: string;
  extension?: string;
  size?: number;
}

export interface RespostaUpload {
  file?: ArquivoEnviado;
}

export interface CentralAnexo {
  id: Codigo;
  cdHash: string;
  /** The folder on the server, such as "arquivo-geral". */
  dsPath: string;
  cdExtensao: string;
  nmOriginalArquivo?: string;
  tamanhoArquivo?: number | null;
}
