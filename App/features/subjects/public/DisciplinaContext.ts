import {createContext, useContext} from 'react';

import type {DisciplinaDetalhada} from '@/api/main/ambiente/disciplinasTypes';

/**
 * The subject whose page is open. Any field may be missing, because the list that opened the page may not know the
 * whole record.
 */
export type DisciplinaAberta = Partial<DisciplinaDetalhada>;

/**
 * Contains the subject whose page is open. The value is a list with this one subject. Outside a subject's page the
 * list is empty.
 */
export const DisciplinaContext = createContext<readonly DisciplinaAberta[]>([]);

const NENHUMA: DisciplinaAberta = {};

/**
 * Gives the subject whose page is open. The lists of classes also appear below the class player, where no such page
 * is open. There the result is an empty record, and the lists get the subject as a property.
 */
export const useDisciplina = (): DisciplinaAberta => useContext(DisciplinaContext)[0] ?? NENHUMA;
