import type {Codigo} from '../../../api/types';
import type {Modalidade} from '../flow/modalidades';

/** Any course type, where a choice of types holds it alone. */
export const TODOS = 'ALL';

export const isTodos = (modalidades: readonly Codigo[]): boolean =>
  modalidades.length === 1 && modalidades[0] === TODOS;

const NOMES: Record<string, string | undefined> = {
  'EAD-GRAD': 'Graduação',
  'EAD-PRO': 'Profissionalizantes',
  'EAD-TEC': 'Técnico',
  EAD: 'Pós Graduação',
};

/** The name of a course type by its teaching unit, as lists and headings call it; empty for one that the app doesn't know. */
export const nomeDaUnidade = (idUnidadeEnsino: Codigo | null | undefined): string =>
  NOMES[String(idUnidadeEnsino)] ?? '';

/** Post-graduate courses are a type of their own, and belong to the plain unit "EAD". */
export const categoriaDaModalidade = (modalidade: Modalidade | undefined): string =>
  nomeDaUnidade(modalidade?.value === 'EAD-POS' ? 'EAD' : modalidade?.value) || 'Outros';
