import type {Codigo} from '../types';

/** A file that the server has just stored. `name` consists of the file's hash, a dot and the extension. */
export interface ArquivoEnviado {
  name: string;
  extension?: string;
  size?: number;
}

export interface RespostaUpload {
  file?: ArquivoEnviado;
}

/** What the server for uploaded files knows about a stored file. */
export interface CentralAnexo {
  id: Codigo;
  cdHash: string;
  /** The folder on the server in which the file lies, such as "arquivo-geral" or "resposta-topico". */
  dsPath: string;
  cdExtensao: string;
  /** The name that the file had on the user's device. */
  nmOriginalArquivo?: string;
  tamanhoArquivo?: number | null;
}
