import type {
  AudioAulaSobDemanda,
  AulaConceitual,
  AulaSobDemanda,
  GrupoAulasConceituais,
} from '@/api/main/ensino/aulasTypes';
import type {Codigo} from '@/api/types';

export interface ArquivoDaLinha {
  icone: string;
  dsLabel: string;
  nmArquivo: string;
  /** In the cloud. Empty if only the university's own server has the file. */
  linkPrincipal: string;
  /** On the university's server for class files. */
  linkSecundario: string;
  /** As usage events name the kind of file. */
  dsTipo: string;
  /** Only for recordings of live classes, whose downloads are also reported to the learning portal. */
  audio?: AudioAulaSobDemanda;
}

type AulaDaLinha =
  | {cdTipo: 'CONCEITUAL'; aula: AulaConceitual; grupo: GrupoAulasConceituais}
  | {cdTipo: 'SOB_DEMANDA'; aula: AulaSobDemanda; grupo: AulaSobDemanda};

export interface LinhaAula {
  cdAula: Codigo;
  cdGrupo: Codigo;
  titulo: string;
  legenda: string;
  flVisualizada: boolean;
  flLiberada: boolean;
  arquivos: ArquivoDaLinha[];
  dados: AulaDaLinha;
}
