import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';

/** The properties that an entry in the menu of an internship passes to the sheet that it opens. */
export interface PropsDaFolha {
  estagio: EstagioAluno;
  flEstagioObrigatorio: boolean;
}
