import type {Codigo} from '../../../api/types';
import type {Modalidade} from '../flow/modalidades';

/** Stands for all course types. A list of chosen types that contains it has no other entries. */
export const TODOS = 'ALL';

export const isTodos = (modalidades: readonly Codigo[]): boolean =>
  modalidades.length === 1 && modalidades[0] === TODOS;

const NOMES: Record<string, string | undefined> = {
  'EAD-GRAD': 'Graduação',
  'EAD-PRO': 'Profissionalizantes',
  'EAD-TEC': 'Técnico',
  EAD: 'Pós Graduação',
};

/** The name of the course type with this teaching unit. Empty if the app doesn't know the teaching unit. */
export const nomeDaUnidade = (idUnidadeEnsino: Codigo | null | undefined): string =>
  NOMES[String(idUnidadeEnsino)] ?? '';

/**
 * The course type's name for the usage analytics. Postgraduate courses ("EAD-POS") belong to the teaching unit "EAD".
 */
export const categoriaDaModalidade = (modalidade: Modalidade | undefined): string =>
  nomeDaUnidade(modalidade?.value === 'EAD-POS' ? 'EAD' : modalidade?.value) || 'Outros';
