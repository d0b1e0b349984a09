import type {Texto} from '../../../api/types';

/** The types of course that the app offers; the teaching units have the same codes. */
export const modalidades = [
  {label: 'GRADUAÇÃO', value: 'EAD-GRAD'},
  {label: 'PROFISSIONALIZANTE', value: 'EAD-PRO'},
  {label: 'PÓS-GRADUAÇÃO', value: 'EAD-POS'},
  {label: 'TÉCNICO', value: 'EAD-TEC'},
] as const;

export type Modalidade = (typeof modalidades)[number];

/** Courses name their type with an underscore: "EAD_GRAD". */
export const modalidadeDoGrupo = (cdGrupoCurso: Texto | undefined): Modalidade | undefined =>
  modalidades.find(({value}) => value === String(cdGrupoCurso).replaceAll('_', '-'));

export const isPosGraduacao = (modalidade: Modalidade | undefined): boolean =>
  modalidade?.value === 'EAD-POS';
