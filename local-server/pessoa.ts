import type {World} from './world.ts';

export interface Curso {
  cdCurso: string;
  nmCurso: string;
}

/** One login name of a person: a student has one an enrolment. */
export interface Conta {
  cdUsuario: string;
  /** Name of the profile, such as "aluno - presencial". */
  perfil: string;
  /** One as a rule; some accounts have none, some several. */
  cursos: Curso[];
  /** What differs from the usual student, by the name of the state: a value, or a function that makes it. */
  dados?: Record<string, unknown>;
}

export interface Pessoa {
  /** What this person is there for. */
  tipo: string;
  /** One of the short list that `npm start` prints. */
  exemplo?: true;
  nome: string;
  cpf: string;
  senha: string;
  /** "AAAA-MM-DD" */
  nascimento: string;
  email: string;
  /** The look-up by R.A. answers with all accounts, as the look-up by CPF does. */
  raTrazTodasAsContas?: boolean;
  contas: Conta[];
}

/** A signed-in account, and what its state starts from. */
export interface Aluno {
  pessoa: Pessoa;
  conta: Conta;
  /** The first one. */
  curso?: Curso;
  world: World;
}

/** How the academic-management system knows a person, whichever the account. */
export const codigoDaPessoa = ({cpf}: Pessoa): string => cpf.slice(0, 6);
