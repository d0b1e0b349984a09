import type {Codigo, DataHora, Texto} from '../../types';

export interface ArquivoAula {
  nomeArquivo?: Texto;
  /** Empty when only the content-delivery host has the file. */
  linkDownload?: Texto;
  /** `extensao` "VTT", "MP4" or "MP3"; `codigo` 1 subtitle, 2 video, 3 audio. */
  tipo?: {extensao?: Texto; descricao?: Texto; codigo?: number | null} | null;
}

export interface AulaConceitual {
  id: Codigo;
  descricaoArquivo?: Texto;
  /** What the class is about. */
  descricaoAula?: Texto;
  /** 1 once the student has watched it. */
  visualizado?: number | null;
  /** Liked, disliked, or no mark. */
  curtiu?: boolean | null;
  arquivoItemTipoList?: ArquivoAula[] | null;
}

export interface GrupoAulasConceituais {
  /** Identifies the package in the learning environment. */
  avaDownload: Codigo;
  /** A week code, or empty. */
  cdLegenda?: Texto;
  arquivoItemList?: AulaConceitual[] | null;
}

export interface AudioAulaSobDemanda {
  idAgenda: Codigo;
  idAudioAgenda: Codigo;
  audio?: Texto;
  linkDownload?: Texto;
}

export interface AulaSobDemanda {
  id: Codigo;
  /** The class; `id` is this record's own. */
  aula: Codigo;
  visualizado?: number | null;
  curtiu?: boolean | null;
  /** `valor`: 1 waiting, 2 test, 3 live, 4 finished, 5 on demand. */
  status?: {valor: number; descricao?: Texto} | null;
  dataFormatada?: Texto;
  listAudio?: AudioAulaSobDemanda[] | null;
  /** 0 while the class is not released. */
  flLiberaAcesso?: number | null;
  tipoTransmissao?: Codigo | null;
  descricaoArquivo?: Texto;
  descricao?: Texto;
  descricaoAula?: Texto;
}

/** Where the student was when he left a class, as "HH:MM:SS". */
export interface LogTempoAula {
  dsTempoInicio: string;
  dsTempoFim: string;
  /** "CONCEITUAL" or "SOB_DEMANDA". */
  cdTipoAula: string;
}

export interface LogAulaSobDemanda {
  idAgenda: Codigo;
  idAudioAgenda: Codigo;
  idAudio: Codigo;
  sender: 'RepositorioDrovenalia' | 'GoogleDrive';
}

export interface ItemMaterialEstudo {
  idApostila?: Codigo | null;
  idArquivo?: Codigo | null;
  titulo?: Texto;
  descricao?: Texto;
  tipo?: Texto;
  /** The stored name with its extension. */
  nomeArquivoHash?: Texto;
  dsUrl?: Texto;
}

/** A file of the teaching plan. */
export interface PlanoEnsinoArquivo {
  idPlano: Codigo;
  descricao?: Texto;
  ano?: Codigo | null;
  semestre?: Codigo | null;
  /** The stored name with its extension. */
  nomeArquivoHash?: Texto;
  dsUrl?: Texto;
}

export interface AcompanhamentoGeral {
  tipo?: Texto;
  concluido?: number | null;
  total?: number | null;
  percentual?: number | null;
}

export interface AcompanhamentoEspecifico {
  /** The questionnaire. */
  id: Codigo;
  evento?: Texto;
  status?: Texto;
  nota?: Codigo | null;
  dataInicio?: DataHora | null;
  dataFim?: DataHora | null;
  percentualRespondidas?: number | null;
  feedback?: boolean | null;
}
