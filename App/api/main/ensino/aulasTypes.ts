import type {Codigo, DataHora, Texto} from '../../types';

export interface ArquivoAula {
  nomeArquivo?: Texto;
  linkDownload?: Texto;
  /** `extensao` is "VTT", "MP4" or "MP3"; `codigo` 1 means subtitles, 2 video, 3 audio. */
  tipo?: {extensao?: Texto; descricao?: Texto; codigo?: number | null} | null;
}

export interface AulaConceitual {
  id: Codigo;
  descricaoArquivo?: Texto;
  descricaoAula?: Texto;
  /** 1 if the student has watched the class. */
  visualizado?: number | null;
  /** Null until the student has rated the class. */
  curtiu?: boolean | null;
  arquivoItemTipoList?: ArquivoAula[] | null;
}

export interface GrupoAulasConceituais {
  /** The group's id. */
  avaDownload: Codigo;
  /** The week, such as "SEM3". */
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
  /** The id of the class; `id` is only that of this entry. */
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

export interface LogTempoAula {
  /** "HH:mm:ss", like `dsTempoFim`. */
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
  /** With the extension. For a digital book, its folder or address. */
  nomeArquivoHash?: Texto;
  dsUrl?: Texto;
}

export interface PlanoEnsinoArquivo {
  idPlano: Codigo;
  descricao?: Texto;
  ano?: Codigo | null;
  semestre?: Codigo | null;
  /** With the extension. */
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
  /** The questionnaire's id. */
  id: Codigo;
  evento?: Texto;
  status?: Texto;
  nota?: Codigo | null;
  dataInicio?: DataHora | null;
  dataFim?: DataHora | null;
  percentualRespondidas?: number | null;
  feedback?: boolean | null;
}
