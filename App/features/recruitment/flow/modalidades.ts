import type {Texto} from '@/api/types';

/**
 * The course types that the app offers. The server finds courses by `value`, except for "EAD-POS", which it doesn't
 * know.
 */
export const modalidades = [
  {label: 'GRADUAÇÃO', value: 'EAD-GRAD'},
  {label: 'PROFISSIONALIZANTE', value: 'EAD-PRO'},
  {label: 'PÓS-GRADUAÇÃO', value: 'EAD-POS'},
  {label: 'TÉCNICO', value: 'EAD-TEC'},
] as const;

export type Modalidade = (typeof modalidades)[number];

/**
 * The course type that a course belongs to. Courses name it with an underscore, such as "EAD_GRAD" for "EAD-GRAD".
 */
export const modalidadeDoGrupo = (cdGrupoCurso: Texto | undefined): Modalidade | undefined =>
  modalidades.find(({value}) => value === String(cdGrupoCurso).replaceAll('_', '-'));

export const isPosGraduacao = (modalidade: Modalidade | undefined): boolean =>
  modalidade?.value === 'EAD-POS';
