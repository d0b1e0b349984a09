import {lazyScreen} from '../../../navigation/lazyScreen';

// The contents that the options of the subject's header open. Each is loaded when it is first opened.
export const Calendario = lazyScreen(() => import('../calendar/CalendarioDisciplinaComponent'));
export const Acompanhamento = lazyScreen(() => import('../progress/AcompanhamentoDisciplinaScreen'));
export const DadosProfessor = lazyScreen(() => import('../teacher/DadosProfessorComponent'));
