/*
 * Keeps a register of named states, each with the function that makes its first value. A `State`
 * is made for one student, a `SharedState` from the whole world. Modules declare theirs when they
 * load, and `stateOf` finds one by name.
 */
import type {Aluno} from './pessoa.ts';
import type {World} from './world.ts';

export interface State<T> {
  name: string;
  make: (aluno: Aluno) => T;
}

export interface SharedState<T> {
  name: string;
  makeShared: (world: World) => T;
}

const states = new Map<string, State<unknown> | SharedState<unknown>>();

/** `make` runs at the first use, and again after a reset. */
export function state<T>(name: string, make: (aluno: Aluno) => T): State<T> {
  return register(name, {name, make});
}

export function sharedState<T>(name: string, makeShared: (world: World) => T): SharedState<T> {
  return register(name, {name, makeShared});
}

export function stateOf(name: string) {
  const state = states.get(name);
  if (!state) throw new Error(`No state is called "${name}". There are: ${[...states.keys()].join(', ')}`);
  return state;
}

/**
 * Names must be unique across both kinds, or `stateOf` couldn't tell which one is meant.
 */
function register<S extends State<unknown> | SharedState<unknown>>(name: string, made: S): S {
  if (states.has(name)) throw new Error(`Two states are called "${name}"`);
  states.set(name, made);
  return made;
}
