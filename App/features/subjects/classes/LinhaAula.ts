import type {
  AudioAulaSobDemanda,
  AulaConceitual,
  AulaSobDemanda,
  GrupoAulasConceituais,
} from '@/api/main/ensino/aulasTypes';
import type {Codigo} from '@/api/types';

/** A file of a class, with the icon and label of its download button. */
export interface ArquivoDaLinha {
  icone: string;
  dsLabel: string;
  nmArquivo: string;
  /** The file's address in the cloud. Empty if the file is only on the university's server for class files. */
  linkPrincipal: string;
  /** The file's address on the university's server for class files. */
  linkSecundario: string;
  /** The kind of file, as usage events name it. */
  dsTipo: string;
  /** Only set for the recording of a live class. The app also reports its downloads to the learning portal. */
  audio?: AudioAulaSobDemanda;
}

/** The class and its group as the server sent them. The player needs both. */
export type AulaDaLinha =
  | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
  | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda};

export interface LinhaAula {
  /**
   * Identifies the class in the address of its video, in usage events, and when the app marks the class as watched.
   */
  cdAula: Codigo;
  /** The code of the group that the class belongs to. The list draws a line between two groups. */
  cdGrupo: Codigo;
  titulo: string;
  legenda: string;
  flVisualizada: boolean;
  flLiberada: boolean;
  arquivos: ArquivoDaLinha[];
  dados: AulaDaLinha;
}
