import {lazyScreen} from '../../../navigation/lazyScreen';

// What the header's options open, loaded when first opened.
export const Calendario = lazyScreen(() => import('../calendar/CalendarioDisciplinaComponent'));
export const Acompanhamento = lazyScreen(() => import('../progress/AcompanhamentoDisciplinaScreen'));
export const DadosProfessor = lazyScreen(() => import('../teacher/DadosProfessorComponent'));
