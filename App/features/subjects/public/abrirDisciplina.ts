import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {navigate} from '@/core/navigation/navigate';
import {prepararDisciplina} from './prepararDisciplina';

/** Needs the loaded record; `useAbrirDisciplina` opens a subject by its short name. */
export const abrirDisciplina = (disciplina: Partial<Disciplina>, porCima?: object) =>
  navigate('DisciplinaScreen', {disciplina: prepararDisciplina(disciplina, porCima)});
