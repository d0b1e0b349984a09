/*
 * Wraps the contents of three bottom sheets in lazyScreen, giving each an import function instead
 * of a static import.
 */
import {lazyScreen} from '@/navigation/lazyScreen';

export const Calendario = lazyScreen(() => import('../calendar/CalendarioDisciplinaComponent'));
export const Acompanhamento = lazyScreen(() => import('../progress/AcompanhamentoDisciplinaScreen'));
export const DadosProfessor = lazyScreen(() => import('../teacher/DadosProfessorComponent'));
