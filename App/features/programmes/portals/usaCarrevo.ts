import type {Parametros} from '@/core/auth/AuthApi';
import {isSameId} from '@/core/texts/isSameId';

/** The students of all other courses use the older employability portal. */
export function usaCarrevo(parametros: Parametros | null | undefined, cdCurso: string | undefined): boolean {
  const cursos = String(parametros?.PARAM_CD_CURSO_CARREVO ?? '');
  return (
    cursos.trim().toUpperCase() === 'TODOS' || cursos.split(';').some(codigo => isSameId(codigo, cdCurso))
  );
}
