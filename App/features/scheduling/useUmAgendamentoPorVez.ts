import {useUmaPorVez} from '../../core/hooks/useUmaPorVez';

/** One booking, change or cancellation at a time. */
export const useUmAgendamentoPorVez = () => useUmaPorVez('agendamento');
