/*
 * Picks and joins the codes and names of a student's courses. Each function sends the list through
 * `recordsOf` first, since it may be null or undefined.
 */
import {recordsOf} from '../basics/recordsOf';
import type {Curso} from '../session/types';

type CursoList = readonly Curso[] | null | undefined;

/**
 * Without a first course or its code the result is '', not undefined.
 */
export const getFirstCdCurso = (cursoList: CursoList): string => recordsOf(cursoList)[0]?.cdCurso ?? '';

/**
 * `String` keeps a code that isn't a text from throwing at `startsWith`.
 */
export const getCursoMedicina = (cursoList: CursoList): Curso | undefined =>
  recordsOf(cursoList).find(({cdCurso}) => String(cdCurso).startsWith('HPOS_MED_'));

export const joinCodigoCurso = (cursoList: CursoList, separator: string): string =>
  recordsOf(cursoList)
    .map(curso => curso.cdCurso)
    .join(separator);

export const joinNomeCurso = (cursoList: CursoList, separator: string): string =>
  recordsOf(cursoList)
    .map(curso => curso.nmCurso)
    .join(separator);
