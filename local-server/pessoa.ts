import type {World} from './world.ts';

export interface Curso {
  cdCurso: string;
  nmCurso: string;
}

/** An account with which a person signs in. One person can have several. */
export interface Conta {
  cdUsuario: string;
  /** The name of the student's profile, such as "aluno - presencial". Many functions of the app depend on it. */
  perfil: string;
  /** The courses of this account. Most accounts have one, some several or none. */
  cursos: Curso[];
  /**
   * Data of this account that differ from those of the usual student. The key is the name of a state, such as
   * "cobrancas". The value is what the state contains at the server's start, or a function that makes it.
   */
  dados?: Record<string, unknown>;
}

export interface Pessoa {
  /** Describes what is special about this person. `npm start` prints it beside the login. */
  tipo: string;
  /** Marks the people whom `npm start` lists for trying out the app, and the one that it lists first. */
  exemplo?: true | 'primeiro';
  nome: string;
  cpf: string;
  senha: string;
  /** In the form "yyyy-MM-dd". */
  nascimento: string;
  email: string;
  /**
   * Tells which accounts the app gets when it looks for an R.A. (student number): all accounts of the person if this
   * is true, otherwise only the one with this R.A. When the app looks for a CPF, it always gets all accounts.
   */
  raTrazTodasAsContas?: boolean;
  contas: Conta[];
}

/**
 * An account with the person to whom it belongs. The functions that create an account's data when it is first used
 * get this record.
 */
export interface Aluno {
  pessoa: Pessoa;
  conta: Conta;
  /** The account's first course. */
  curso?: Curso;
  world: World;
}

/** The person's code in the academic-management system. It is the same for all accounts of the person. */
export const codigoDaPessoa = ({cpf}: Pessoa): string => cpf.slice(0, 6);
