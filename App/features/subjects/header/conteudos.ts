import {emConstrucao} from '../menu/emConstrucao';

// What the header's options open, loaded when first opened.
export const Calendario = emConstrucao('CalendarioDisciplinaComponent');
export const Acompanhamento = emConstrucao('AcompanhamentoDisciplinaScreen');
export const DadosProfessor = emConstrucao('DadosProfessorComponent');
