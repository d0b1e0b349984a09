/*
 * Opens the list of exam bookings with refreshListagem set.
 */
import {navigateFromFirst} from '@/core/navigation/navigate';

export const abrirListagem = () =>
  navigateFromFirst('AgendamentoAvaliacaoDigitalScreen', {refreshListagem: true});
