import type {World} from './world.ts';

export interface Curso {
  cdCurso: string;
  nmCurso: string;
}

export interface Conta {
  cdUsuario: string;
  /** Such as "aluno - presencial". */
  perfil: string;
  cursos: Curso[];
  /** By the name of a state, in place of the usual student's data. A function makes the value. */
  dados?: Record<string, unknown>;
}

export interface Pessoa {
  tipo: string;
  /** `npm start` lists these people with their `tipo`, and one of them first. */
  exemplo?: true | 'primeiro';
  nome: string;
  cpf: string;
  senha: string;
  /** "yyyy-MM-dd" */
  nascimento: string;
  email: string;
  raTrazTodasAsContas?: boolean;
  contas: Conta[];
}

export interface Aluno {
  pessoa: Pessoa;
  conta: Conta;
  /** The account's first course. */
  curso?: Curso;
  world: World;
}

export const codigoDaPessoa = ({cpf}: Pessoa): string => cpf.slice(0, 6);
