import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {sentenceCase} from '@/core/texts/names';
import {avisosDe} from '../avisos';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';

/**
 * Allows only one booking, change or cancellation of the given exam at a time. `avisar` tells the student the result,
 * together with the subject of the exam.
 */
export function useUmExamePorVez(exame?: AgendamentoAvaliacaoDigital) {
  const {tellIfAway, ...envio} = useUmAgendamentoPorVez(`de prova ${exame?.id}`);
  return {...envio, avisar: avisosDe(sentenceCase(exame?.nmDisciplina), tellIfAway)};
}
