import type {Parametros} from '@/core/auth/AuthApi';
import {isSameId} from '@/core/texts/isSameId';

/** Whether students of this course use the newer employability portal. The others use the older one. */
export function usaCarrevo(parametros: Parametros | null | undefined, cdCurso: string | undefined): boolean {
  const cursos = String(parametros?.PARAM_CD_CURSO_CARREVO ?? '');
  return (
    cursos.trim().toUpperCase() === 'TODOS' || cursos.split(';').some(codigo => isSameId(codigo, cdCurso))
  );
}
