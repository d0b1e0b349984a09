import {importFolder} from './importFolder.cjs';
import type {Pessoa} from './pessoa.ts';
import {stateOf} from './state.ts';

/**
 * Loads all people from `people/`. The back ends must be loaded before, because they define the states (named data
 * such as "cobrancas") that a person's `dados` refer to.
 */
export const loadPeople = () => checked(importFolder<Pessoa[]>('people').flatMap(({content}) => content));

/**
 * Throws if two people have the same login. Also throws if an account's `dados` name a state that doesn't exist, or
 * one that all accounts share, because such a state can't have a value for a single account.
 */
export function checked(pessoas: Pessoa[]): Pessoa[] {
  const logins = new Set<string>();
  for (const {cpf, contas} of pessoas) {
    for (const login of [cpf, ...contas.map(({cdUsuario}) => cdUsuario)]) {
      if (logins.has(login)) throw new Error(`Two people sign in as "${login}"`);
      logins.add(login);
    }
    for (const name of contas.flatMap(({dados = {}}) => Object.keys(dados))) {
      if ('makeShared' in stateOf(name)) throw new Error(`"${name}" is the same for all accounts`);
    }
  }
  return pessoas;
}
