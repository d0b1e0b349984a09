/*
 * Serves the student's course progress directly from state.
 */
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

/**
 * The percentages are stored, not calculated: 17 of 40 is 42.5, and 120 of 200 is 60.
 */
export const andamentoDoCurso = state('andamentoDoCurso', () => ({
  disciplinas: {percent: 42.5, cursadas: 17, total: 40, cursadasExtensao: 30},
  atv_complementares: {percent: 60, total: 200, cursadas: 120, totalExtensao: 40, nrAnoCurriculo: 2022},
}));

export default {
  getAndamentoDoCurso: ({of}) => of(andamentoDoCurso),
} satisfies Answers<'MainApi'>;
