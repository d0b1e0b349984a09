import {lazyScreen} from '@/navigation/lazyScreen';

// The contents behind the options in the header of a subject's page. Each is loaded when it is first opened.
export const Calendario = lazyScreen(() => import('../calendar/CalendarioDisciplinaComponent'));
export const Acompanhamento = lazyScreen(() => import('../progress/AcompanhamentoDisciplinaScreen'));
export const DadosProfessor = lazyScreen(() => import('../teacher/DadosProfessorComponent'));
