import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {navigate} from '@/core/navigation/navigate';
import {prepararDisciplina} from './prepararDisciplina';

/**
 * Opens the page of a subject whose record is already loaded. If only the subject's short name is known, use
 * `useAbrirDisciplina`.
 */
export const abrirDisciplina = (disciplina: Partial<Disciplina>, porCima?: object) =>
  navigate('DisciplinaScreen', {disciplina: prepararDisciplina(disciplina, porCima)});
