import {createContext} from 'react';

import type {Disciplina} from '../../api/main/ambiente/disciplinasTypes';

/** The subject that the page shows, as a list of one. Outside the page there is none. */
export const DisciplinaContext = createContext<readonly Partial<Disciplina>[]>([]);
