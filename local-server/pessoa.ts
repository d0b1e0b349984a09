import type {World} from './world.ts';

export interface Curso {
  cdCurso: string;
  nmCurso: string;
}

/** A login of a person. Students have one account for each enrolment. */
export interface Conta {
  cdUsuario: string;
  /** The name of the student's profile, such as "aluno - presencial". Many functions of the app depend on it. */
  perfil: string;
  /** The courses of this account. Most accounts have one, some several or none. */
  cursos: Curso[];
  /**
   * States whose start value differs from the usual one, by the name of the state. Each is a value or a function that
   * makes it.
   */
  dados?: Record<string, unknown>;
}

export interface Pessoa {
  /** Describes what is special about this person. `npm start` prints it beside the login. */
  tipo: string;
  /** Marks the people whom `npm start` lists for trying out the app. */
  exemplo?: true;
  nome: string;
  cpf: string;
  senha: string;
  /** In the form "yyyy-MM-dd". */
  nascimento: string;
  email: string;
  /**
   * If this is true, looking the person up by R.A. gives all accounts, as a CPF always does. Otherwise an R.A. gives
   * only its own account.
   */
  raTrazTodasAsContas?: boolean;
  contas: Conta[];
}

/** An account with the person whom it belongs to. Functions that make the start value of a state get it. */
export interface Aluno {
  pessoa: Pessoa;
  conta: Conta;
  /** The account's first course. */
  curso?: Curso;
  world: World;
}

/** The person's code in the academic-management system. It is the same for all accounts of the person. */
export const codigoDaPessoa = ({cpf}: Pessoa): string => cpf.slice(0, 6);
