/*
 * Shares the state returned by useTrilhaProficienciaState with the components under the provider;
 * reading it through useTrilhaProficiencia throws where no provider has supplied a value.
 */
import {createContext, useContext} from 'react';

import type {useTrilhaProficienciaState} from './useTrilhaProficienciaState';

type Trilha = ReturnType<typeof useTrilhaProficienciaState>;

export const TrilhaProficienciaContext = createContext<Trilha | null>(null);

export function useTrilhaProficiencia(): Trilha {
  const trilha = useContext(TrilhaProficienciaContext);
  if (!trilha) throw new Error('Only the page of a proficiency track has one');
  return trilha;
}
