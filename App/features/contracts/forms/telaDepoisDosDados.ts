/*
 * Picks the screen that follows the data form: 'DevedorSolidarioScreen' for a student whose single
 * course has a listed code, otherwise the document list.
 */
import type {Curso} from '@/core/session/types';

const MEDICINA: (string | undefined)[] = ['MED', 'CMA_MED'];

export const telaDepoisDosDados = (cursoList: readonly Curso[]) =>
  cursoList.length === 1 && MEDICINA.includes(cursoList[0].cdCurso)
    ? 'DevedorSolidarioScreen'
    : 'ListagemDocumentosScreen';
