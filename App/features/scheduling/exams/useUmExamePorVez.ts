import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {emFrase} from '../../../core/texts/names';
import {avisosDe} from '../avisos';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';

/** What belongs to one exam shows on that exam alone. */
export function useUmExamePorVez(exame?: AgendamentoAvaliacaoDigital) {
  const {tellIfAway, ...envio} = useUmAgendamentoPorVez(`de prova ${exame?.id}`);
  return {...envio, avisar: avisosDe(emFrase(exame?.nmDisciplina), tellIfAway)};
}
