import type {Codigo, DataHora, Texto} from '../../types';

export interface ArquivoAula {
  nomeArquivo?: Texto;
  /**
   * The address from which the file can be downloaded. If it is empty, the app makes an address itself from the
   * file's name.
   */
  linkDownload?: Texto;
  /** `extensao` "VTT", "MP4" or "MP3"; `codigo` 1 subtitle, 2 video, 3 audio. */
  tipo?: {extensao?: Texto; descricao?: Texto; codigo?: number | null} | null;
}

export interface AulaConceitual {
  id: Codigo;
  descricaoArquivo?: Texto;
  /** The topic of the class. */
  descricaoAula?: Texto;
  /** 1 if the student has watched the class. */
  visualizado?: number | null;
  /** Whether the student likes the class. Null if the student hasn't said so. */
  curtiu?: boolean | null;
  arquivoItemTipoList?: ArquivoAula[] | null;
}

export interface GrupoAulasConceituais {
  /** The id of this group of classes. The addresses of the class videos contain it. */
  avaDownload: Codigo;
  /** The week to which the classes belong, for instance "SEM3", or empty. */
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
  /** The id of the class itself. `id` above is only the id of this entry in the list. */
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

/** Where the student has started and stopped watching a class, as "HH:MM:SS". */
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
  /** The name under which the server stores the file, with its extension. */
  nomeArquivoHash?: Texto;
  dsUrl?: Texto;
}

/** A file of the teaching plan. */
export interface PlanoEnsinoArquivo {
  idPlano: Codigo;
  descricao?: Texto;
  ano?: Codigo | null;
  semestre?: Codigo | null;
  /** The name under which the server stores the file, with its extension. */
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
  /** The id of the questionnaire to which this progress belongs. */
  id: Codigo;
  evento?: Texto;
  status?: Texto;
  nota?: Codigo | null;
  dataInicio?: DataHora | null;
  dataFim?: DataHora | null;
  percentualRespondidas?: number | null;
  feedback?: boolean | null;
}
