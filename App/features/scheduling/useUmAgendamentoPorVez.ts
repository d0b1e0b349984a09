import {useOperation} from '../../core/hooks/operations';

/** One booking, change or cancellation at a time. */
export const useUmAgendamentoPorVez = () => useOperation('agendamento');
