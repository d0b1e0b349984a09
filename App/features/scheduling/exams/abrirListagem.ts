import {navigateFromFirst} from '@/core/navigation/navigate';

/** Opens the list of exams and makes it load again. */
export const abrirListagem = () =>
  navigateFromFirst('AgendamentoAvaliacaoDigitalScreen', {refreshListagem: true});
