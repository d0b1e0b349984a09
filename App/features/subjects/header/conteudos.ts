import {lazyScreen} from '../../../navigation/lazyScreen';
import {emConstrucao} from '../menu/emConstrucao';

// What the header's options open, loaded when first opened.
export const Calendario = lazyScreen(() => import('../calendar/CalendarioDisciplinaComponent'));
export const Acompanhamento = emConstrucao('AcompanhamentoDisciplinaScreen');
export const DadosProfessor = lazyScreen(() => import('../teacher/DadosProfessorComponent'));
