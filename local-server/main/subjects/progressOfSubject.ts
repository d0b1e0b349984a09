/*
 * Derives a subject's progress from the questionnaires in state, once as totals and once per
 * activity. Both handlers filter by `cdShortname` and share `ENTREGUES`, so they agree on what
 * counts as handed in.
 */
import type {Answers} from '../../call.ts';
import {questionarios} from '../exams/questionnaires.ts';

/**
 * The fixed time zone keeps an instant near midnight on the same day wherever the server runs.
 */
const day = (instant: unknown) =>
  new Date(Number(instant)).toLocaleDateString('pt-BR', {timeZone: 'America/Sao_Paulo'});
const ENTREGUES = ['FINALIZADO', 'ENCERRADO'];

export default {
  getAcompanhamentoGeral: ({of, params}) => {
    const atividades = of(questionarios).filter(({cdShortname}) => cdShortname === params.cdShortname);
    // Returning early also avoids dividing by zero below.
    if (!atividades.length) return [];
    const concluido = atividades.filter(({status}) => ENTREGUES.includes(status)).length;
    // The first row is fixed; the second is counted, so one of four handed in gives 25.
    return [
      {tipo: 'AULAS CONCEITUAIS', concluido: 3, total: 5, percentual: 60},
      {
        tipo: 'ATIVIDADES AVALIATIVAS',
        concluido,
        total: atividades.length,
        percentual: (concluido / atividades.length) * 100,
      },
    ];
  },
  // Only ENCERRADO carries a grade, as text with a decimal comma. FINALIZADO is fully answered but
  // still has 0.
  getAcompanhamentoEspecifico: ({of, params}) =>
    of(questionarios)
      .filter(({cdShortname}) => cdShortname === params.cdShortname)
      .map(({idQuestionario, legenda, status, feedback, dataInicial, dataFinal}) => ({
        id: idQuestionario,
        evento: `ATIVIDADE ${legenda}`,
        status,
        nota: status === 'ENCERRADO' ? '8,5' : 0,
        dataInicio: day(dataInicial),
        dataFim: day(dataFinal),
        percentualRespondidas: ENTREGUES.includes(status) ? 100 : 40,
        feedback,
      })),
} satisfies Answers<'MainApi'>;
