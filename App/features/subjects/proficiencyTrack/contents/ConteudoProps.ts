/*
 * Props shared by both content components: the subtopic to show and the toast for failures.
 */
import type {TrilhaProficienciaCursoTopicoSubTopico} from '@/api/main/trilhaProficienciaTypes';
import type {ToastRef} from '@/shared/toasts/toast';

export interface ConteudoProps {
  subTopico: TrilhaProficienciaCursoTopicoSubTopico;
  toastRef: ToastRef;
}
