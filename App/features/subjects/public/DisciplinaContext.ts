import {createContext, useContext} from 'react';

import type {DisciplinaDetalhada} from '@/api/main/ambiente/disciplinasTypes';

export type DisciplinaAberta = Partial<DisciplinaDetalhada>;

/** At most one subject: the list is empty outside a subject's page, as below the class player. */
export const DisciplinaContext = createContext<readonly DisciplinaAberta[]>([]);

const NENHUMA: DisciplinaAberta = {};

export const useDisciplina = (): DisciplinaAberta => useContext(DisciplinaContext)[0] ?? NENHUMA;
