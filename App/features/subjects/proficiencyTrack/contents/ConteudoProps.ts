import type {TrilhaProficienciaCursoTopicoSubTopico} from '@/api/main/trilhaProficienciaTypes';
import type {ToastRef} from '@/shared/toasts/toast';

export interface ConteudoProps {
  subTopico: TrilhaProficienciaCursoTopicoSubTopico;
  /** Shows messages on the sheet that contains the subtopic. */
  toastRef: ToastRef;
}
