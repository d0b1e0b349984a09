import type {Codigo} from '@/api/types';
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

/** The name of the course type with this code on the server. Empty if the app doesn't know the code. */
export const nomeDaUnidade = (idUnidadeEnsino: Codigo | null | undefined): string =>
  NOMES[String(idUnidadeEnsino)] ?? '';

/**
 * The course type's name for the usage analytics. Postgraduate courses have the code "EAD-POS" in the app and "EAD"
 * on the server.
 */
export const categoriaDaModalidade = (modalidade: Modalidade | undefined): string =>
  nomeDaUnidade(modalidade?.value === 'EAD-POS' ? 'EAD' : modalidade?.value) || 'Outros';
