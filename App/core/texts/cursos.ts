import {registros} from '../http/registros';
import type {Curso} from '../session/types';

type CursoList = readonly Curso[] | null | undefined;

export const getFirstCdCurso = (cursoList: CursoList): string => registros(cursoList)[0]?.cdCurso ?? '';

/** The student's first postgraduate course in medicine, if there is one. */
export const getCursoMedicina = (cursoList: CursoList): Curso | undefined =>
  registros(cursoList).find(({cdCurso}) => String(cdCurso).startsWith('HPOS_MED_'));

export const joinCodigoCurso = (cursoList: CursoList, separator: string): string =>
  registros(cursoList)
    .map(curso => curso.cdCurso)
    .join(separator);

export const joinNomeCurso = (cursoList: CursoList, separator: string): string =>
  registros(cursoList)
    .map(curso => curso.nmCurso)
    .join(separator);
