/*
 * Joins the lists of people from the `people` folder into one and throws if their logins or states
 * conflict.
 */
import {importFolder} from './importFolder.cjs';
import type {Pessoa} from './pessoa.ts';
import {stateOf} from './state.ts';

/** Load the back ends before: they define the states that `dados` names. */
export const loadPeople = () => checked(importFolder<Pessoa[]>('people').flatMap(({content}) => content));

export function checked(pessoas: Pessoa[]): Pessoa[] {
  // CPFs and account codes share one set, because either can be used to sign in: a CPF equal to
  // someone's `cdUsuario` is refused as well.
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
