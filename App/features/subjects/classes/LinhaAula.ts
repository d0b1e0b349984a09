import type {
  AudioAulaSobDemanda,
  AulaConceitual,
  AulaSobDemanda,
  GrupoAulasConceituais,
} from '../../../api/main/ensino/aulasTypes';
import type {Codigo} from '../../../api/types';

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
  /** Set for the recording of a transmission, whose downloads are also reported to the learning portal. */
  audio?: AudioAulaSobDemanda;
}

/** The class and its group as the server sent them. The player needs both. */
export type AulaDaLinha =
  | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
  | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda};

export interface LinhaAula {
  /** Identifies the class when it is marked as watched, in its address and in usage events. */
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
