import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {sentenceCase} from '../../../core/texts/names';
import {avisosDe} from '../avisos';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';

/**
 * Allows only one booking, change or cancellation of an exam at a time. Other exams aren't affected, and messages
 * name the subject of this one.
 */
export function useUmExamePorVez(exame?: AgendamentoAvaliacaoDigital) {
  const {tellIfAway, ...envio} = useUmAgendamentoPorVez(`de prova ${exame?.id}`);
  return {...envio, avisar: avisosDe(sentenceCase(exame?.nmDisciplina), tellIfAway)};
}
