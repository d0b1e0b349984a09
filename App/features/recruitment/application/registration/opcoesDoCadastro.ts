/*
 * Holds the choices offered by the registration form and derives a course's category from its
 * code.
 */
import type {Texto} from '@/api/types';

export const opcoesFormaDeIngresso = [
  {label: 'Enem', value: 'ENEM'},
  {label: 'Vestibular', value: 'VESTIBULAR'},
  {label: 'Transferência', value: 'TRANSFERENCIA'},
  {label: '2ª Graduação', value: '2GRADUACAO'},
];

export type FormaDeIngresso = (typeof opcoesFormaDeIngresso)[number];

/**
 * Taken by position, so it changes if the list is reordered.
 */
export const VESTIBULAR = opcoesFormaDeIngresso[1];
export const SEGUNDA_GRADUACAO = '2GRADUACAO';

export const generos = [
  {descricao: 'Masculino', valor: 'M'},
  {descricao: 'Feminino', valor: 'F'},
];

export const valoresComboPrimeiraGraduacao = [
  {dsNome: 'Tecnólogo', cdNome: 'TECNOLOGO'},
  {dsNome: 'Bacharelado', cdNome: 'BACHARELADO'},
  {dsNome: 'Licenciatura', cdNome: 'LICENCIATURA'},
];

const categorias: Record<string, string> = {
  EGRAD_: 'GRADUAÇÃO',
  EPRO_: 'PROFISSIONALIZANTE',
  EPOS_: 'PÓS-GRADUAÇÃO',
  ETEC_: 'TÉCNICO',
};

/**
 * Looks up the code up to its first underscore: "EGRAD_ADM" gives "EGRAD_" and so "GRADUAÇÃO". An
 * absent code or unknown prefix gives "Outros".
 */
export const categoriaDoCurso = (cdCurso: Texto | undefined): string =>
  categorias[/^[^_]*_/.exec(cdCurso ?? '')?.[0] ?? ''] ?? 'Outros';
