import type {Curso} from '../../../core/session/types';

const MEDICINA: (string | undefined)[] = ['MED', 'CMA_MED'];

/** Where the road to the signature goes on: who studies nothing but medicine names joint debtors. */
export const telaDepoisDosDados = (cursoList: readonly Curso[]) =>
  cursoList.length === 1 && MEDICINA.includes(cursoList[0].cdCurso)
    ? 'DevedorSolidarioScreen'
    : 'ListagemDocumentosScreen';
