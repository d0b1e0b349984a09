/*
 * Maps the codes of course types to the names used in titles, labels and analytics.
 */
import type {Codigo} from '@/api/types';
import type {Modalidade} from '../flow/modalidades';

/**
 * Stands for all course types in a filter; the search sends an empty list in its place.
 */
export const TODOS = 'ALL';

export const isTodos = (modalidades: readonly Codigo[]): boolean =>
  modalidades.length === 1 && modalidades[0] === TODOS;

const NOMES: Record<string, string | undefined> = {
  'EAD-GRAD': 'Graduação',
  'EAD-PRO': 'Profissionalizantes',
  'EAD-TEC': 'Técnico',
  EAD: 'Pós Graduação',
};

/**
 * Null, undefined and unknown codes give an empty string, so callers can use `||` for a fallback.
 */
export const nomeDaUnidade = (idUnidadeEnsino: Codigo | null | undefined): string =>
  NOMES[String(idUnidadeEnsino)] ?? '';

/** Postgraduate courses are "EAD-POS" in the app and "EAD" on the server. */
export const categoriaDaModalidade = (modalidade: Modalidade | undefined): string =>
  nomeDaUnidade(modalidade?.value === 'EAD-POS' ? 'EAD' : modalidade?.value) || 'Outros';
