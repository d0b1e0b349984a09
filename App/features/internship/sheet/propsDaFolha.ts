/*
 * Declares the props that the sheets of the menu share.
 */
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';

export interface PropsDaFolha {
  estagio: EstagioAluno;
  flEstagioObrigatorio: boolean;
}
