import type {
  AudioAulaSobDemanda,
  AulaConceitual,
  AulaSobDemanda,
  GrupoAulasConceituais,
} from '../../../api/main/ensino/aulasTypes';
import type {Codigo} from '../../../api/types';

/** A file of a class, with its button. */
export interface ArquivoDaLinha {
  icone: string;
  dsLabel: string;
  nmArquivo: string;
  /** Where the cloud has it; empty when only the host of class files does. */
  linkPrincipal: string;
  /** On the host of class files. */
  linkSecundario: string;
  /** Its kind in usage events. */
  dsTipo: string;
  /** Its downloads are told to the learning portal too. */
  audio?: AudioAulaSobDemanda;
}

/** The class as the server gave it, for the player. */
export type AulaDaLinha =
  | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
  | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda};

/** A row of any list of classes. */
export interface LinhaAula {
  /** The class in marks, links and usage events. */
  cdAula: Codigo;
  /** Rows of one group stand together; a line parts them from the next. */
  cdGrupo: Codigo;
  titulo: string;
  legenda: string;
  flVisualizada: boolean;
  flLiberada: boolean;
  arquivos: ArquivoDaLinha[];
  dados: AulaDaLinha;
}
