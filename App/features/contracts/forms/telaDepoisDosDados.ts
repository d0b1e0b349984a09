import type {Curso} from '@/core/session/types';

const MEDICINA: (string | undefined)[] = ['MED', 'CMA_MED'];

/**
 * The screen that follows the form with the student's personal data on the way to signing the enrolment contract.
 * Students who are enrolled only in medicine must name joint debtors first.
 */
export const telaDepoisDosDados = (cursoList: readonly Curso[]) =>
  cursoList.length === 1 && MEDICINA.includes(cursoList[0].cdCurso)
    ? 'DevedorSolidarioScreen'
    : 'ListagemDocumentosScreen';
