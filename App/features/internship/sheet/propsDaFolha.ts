import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';

/** What each entry of the actions sheet gives to the sheet that it opens. */
export interface PropsDaFolha {
  estagio: EstagioAluno;
  flEstagioObrigatorio: boolean;
}
