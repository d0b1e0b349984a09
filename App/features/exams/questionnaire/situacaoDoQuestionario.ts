import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';

export const SituacaoQuestionario = {ABERTO: 'A', ENCERRADO: 'F', NAO_INICIADO: 'N'} as const;

/** True if the questionnaire takes no more answers. False also while its status is unknown. */
export const isEncerrado = ({finalizado, situacao}: Questionario): boolean =>
  finalizado === true || situacao?.codigo === SituacaoQuestionario.ENCERRADO;

export const isRespondida = ({anulada, resposta}: Questao): boolean => Boolean(anulada || resposta);

/**
 * True if the student can finish the questionnaire: it isn't closed, and every question is answered or annulled. A
 * questionnaire without questions can be finished, too.
 */
export const flPodeFinalizar = (questionario: Questionario, questoes: readonly Questao[]): boolean =>
  !isEncerrado(questionario) && questoes.every(isRespondida);

export type OfertaDeTentativa = 'nenhuma' | 'esgotada' | 'disponivel';

/**
 * Tells whether the student may answer a finished questionnaire again. `usadas` is the number of new attempts already
 * used, or undefined if that isn't known. If `qtdMultiTentativas` is 0, there is no limit.
 */
export function ofertaDeTentativa(questionario: Questionario, usadas: number | undefined): OfertaDeTentativa {
  const {isMultiTentativas, finalizado, mostrarNota, liberaNota, situacao} = questionario;
  const flOferece = isMultiTentativas && finalizado && mostrarNota && liberaNota;
  if (!flOferece || situacao?.descricao !== 'ABERTO') return 'nenhuma';
  const permitidas = questionario.qtdMultiTentativas ?? undefined;
  if (permitidas === 0) return 'disponivel';
  if (permitidas === undefined || usadas === undefined) return 'nenhuma';
  return usadas < permitidas ? 'disponivel' : 'esgotada';
}
