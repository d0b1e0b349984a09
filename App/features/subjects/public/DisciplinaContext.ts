import {createContext, useContext} from 'react';

import type {DisciplinaDetalhada} from '../../../api/main/ambiente/disciplinasTypes';

/** A subject as its page has it; who opened the page may have known less of it than the look-up gives. */
export type DisciplinaAberta = Partial<DisciplinaDetalhada>;

/** The subject being viewed, as the only element. */
export const DisciplinaContext = createContext<readonly DisciplinaAberta[]>([]);

const NENHUMA: DisciplinaAberta = {};

/** The subject being viewed. Under the class player there is none: its lists get theirs as a property. */
export const useDisciplina = (): DisciplinaAberta => useContext(DisciplinaContext)[0] ?? NENHUMA;
