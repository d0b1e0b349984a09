/*
 * Builds the choices a document offers. Each Opcao joins the label shown, the start of the file
 * name and the form fields that the choice fills in.
 */
import type {CertificadoParcialAnterior} from '@/api/main/lyceum/conclusaoTypes';
import {joinPresent} from '@/core/texts/joinPresent';

export type Campo =
  | 'vAluno'
  | 'vAno'
  | 'vToken'
  | 'vSemestre'
  | 'vUnidade'
  | 'ano'
  | 'cpf'
  | 'serieAluno'
  | 'cursoAluno'
  | 'curriculoAluno';

export type Campos = {[Nome in Campo]?: string | number | null};

export interface Opcao {
  label: string;
  /** The beginning of the file's name. */
  prefixo: string | number;
  /** They take precedence over the student's own data. */
  campos: Campos;
}

export type ParcialAtual = Pick<CertificadoParcialAnterior, 'SERIE'>;

/**
 * Keeps the order of the offsets: anos(2026, 1, 2) gives 2025, then 2024.
 */
export const anos = (atual: number, ...atras: number[]): Opcao[] =>
  atras.map(quantos => {
    const ano = atual - quantos;
    return {label: String(ano), prefixo: ano, campos: {ano}};
  });

/**
 * The code joins the digits as text and doesn't add them: modalidade 5 and eixo 3 give '53'.
 */
export const eixos = (modalidade: number): Opcao[] =>
  [1, 2, 3, 4].map(eixo => {
    const vSemestre = `${modalidade}${eixo}`;
    return {label: `${eixo}º Eixo`, prefixo: vSemestre, campos: {vSemestre}};
  });

/**
 * Entries without a series yield an empty array, which flatMap removes.
 */
export const series = (parciais: readonly ParcialAtual[]): Opcao[] =>
  parciais.flatMap(({SERIE}) =>
    SERIE ? {label: `${SERIE}ª Série`, prefixo: SERIE, campos: {serieAluno: SERIE}} : [],
  );

/**
 * CURSO and CURRICULUM are set even when missing. They then still override the student's current
 * course, and camposDe leaves the field out instead of sending a course that doesn't belong to the
 * certificate.
 */
export const seriesAnteriores = (parciais: readonly CertificadoParcialAnterior[]): Opcao[] =>
  parciais.flatMap(({SERIE, CURSO, CURRICULUM}) =>
    SERIE
      ? {
          label: `${CURSO ?? ''} - ${SERIE}ª Série`,
          // Without the course, the certificates of two courses could overwrite each other on the phone.
          prefixo: joinPresent('-', CURSO, SERIE),
          campos: {serieAluno: SERIE, cursoAluno: CURSO, curriculoAluno: CURRICULUM},
        }
      : [],
  );
