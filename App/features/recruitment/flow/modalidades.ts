import type {Texto} from '@/api/types';

/** The server knows these values, except for "EAD-POS". */
export const modalidades = [
  {label: 'GRADUAÇÃO', value: 'EAD-GRAD'},
  {label: 'PROFISSIONALIZANTE', value: 'EAD-PRO'},
  {label: 'PÓS-GRADUAÇÃO', value: 'EAD-POS'},
  {label: 'TÉCNICO', value: 'EAD-TEC'},
] as const;

export type Modalidade = (typeof modalidades)[number];

/** Courses name their type with an underscore, such as "EAD_GRAD". */
export const modalidadeDoGrupo = (cdGrupoCurso: Texto | undefined): Modalidade | undefined =>
  modalidades.find(({value}) => value === String(cdGrupoCurso).replaceAll('_', '-'));

export const isPosGraduacao = (modalidade: Modalidade | undefined): boolean =>
  modalidade?.value === 'EAD-POS';
