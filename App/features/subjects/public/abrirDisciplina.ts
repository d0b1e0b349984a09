import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {navigate} from '../../../core/navigation/navigate';
import {prepararDisciplina} from './prepararDisciplina';

/** Opens the page of a subject as a list has it. `useAbrirDisciplina` looks one up first. */
export const abrirDisciplina = (disciplina: Partial<Disciplina>, porCima?: object) =>
  navigate('DisciplinaScreen', {disciplina: prepararDisciplina(disciplina, porCima)});
