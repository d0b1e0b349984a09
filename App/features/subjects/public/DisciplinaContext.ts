import {createContext, useContext} from 'react';

import type {DisciplinaDetalhada} from '../../../api/main/ambiente/disciplinasTypes';

/**
 * The subject whose page is open. Any field may be missing, because the list that opened the page may not know the
 * whole record.
 */
export type DisciplinaAberta = Partial<DisciplinaDetalhada>;

/** Contains the subject whose page is open as its only element. */
export const DisciplinaContext = createContext<readonly DisciplinaAberta[]>([]);

const NENHUMA: DisciplinaAberta = {};

/**
 * The subject whose page is open. Gives an empty record under the class player, where the lists get the subject as a
 * property instead.
 */
export const useDisciplina = (): DisciplinaAberta => useContext(DisciplinaContext)[0] ?? NENHUMA;
