import type {CertificadoParcialAnterior} from '../../../api/main/lyceum/conclusaoTypes';
import {juntar} from '../../../core/texts/juntar';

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

/** One of the things that a document can be issued for. */
export interface Opcao {
  label: string;
  /** Begins the file's name. */
  prefixo: string | number;
  /** What it adds to the form, or puts in the place of the student's own. */
  campos: Campos;
}

export type ParcialAtual = Pick<CertificadoParcialAnterior, 'SERIE'>;

export const anos = (atual: number, ...atras: number[]): Opcao[] =>
  atras.map(quantos => {
    const ano = atual - quantos;
    return {label: String(ano), prefixo: ano, campos: {ano}};
  });

export const eixos = (modalidade: number): Opcao[] =>
  [1, 2, 3, 4].map(eixo => {
    const vSemestre = `${modalidade}${eixo}`;
    return {label: `${eixo}º Eixo`, prefixo: vSemestre, campos: {vSemestre}};
  });

export const series = (parciais: readonly ParcialAtual[]): Opcao[] =>
  parciais.flatMap(({SERIE}) =>
    SERIE ? {label: `${SERIE}ª Série`, prefixo: SERIE, campos: {serieAluno: SERIE}} : [],
  );

/** An earlier course goes with the curriculum that it had. */
export const seriesAnteriores = (parciais: readonly CertificadoParcialAnterior[]): Opcao[] =>
  parciais.flatMap(({SERIE, CURSO, CURRICULUM}) =>
    SERIE
      ? {
          label: `${CURSO ?? ''} - ${SERIE}ª Série`,
          // Each course has a first year: on the phone one certificate would take the other one's place.
          prefixo: juntar('-', CURSO, SERIE),
          campos: {serieAluno: SERIE, cursoAluno: CURSO, curriculoAluno: CURRICULUM},
        }
      : [],
  );
