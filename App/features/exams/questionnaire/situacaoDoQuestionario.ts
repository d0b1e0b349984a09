/*
 * Pure rules over a questionnaire and its questions: whether it is closed, whether a question
 * counts as answered, whether it can be finished and whether a new attempt is on offer.
 */
import type {Questao, Questionario} from '@/api/main/ensino/questionariosTypes';

export const SituacaoQuestionario = {ABERTO: 'A', ENCERRADO: 'F', NAO_INICIADO: 'N'} as const;

/** False also while the status is unknown. */
export const isEncerrado = ({finalizado, situacao}: Questionario): boolean =>
  finalizado === true || situacao?.codigo === SituacaoQuestionario.ENCERRADO;

/**
 * An annulled question counts as answered, so it doesn't keep the questionnaire from being
 * finished.
 */
export const isRespondida = ({anulada, resposta}: Questao): boolean => Boolean(anulada || resposta);

/** Also true for a questionnaire without questions. */
export const flPodeFinalizar = (questionario: Questionario, questoes: readonly Questao[]): boolean =>
  !isEncerrado(questionario) && questoes.every(isRespondida);

type OfertaDeTentativa = 'nenhuma' | 'esgotada' | 'disponivel';

/** A `qtdMultiTentativas` of 0 means that there is no limit. */
export function ofertaDeTentativa(questionario: Questionario, usadas: number | undefined): OfertaDeTentativa {
  const {isMultiTentativas, finalizado, mostrarNota, liberaNota, situacao} = questionario;
  const flOferece = isMultiTentativas && finalizado && mostrarNota && liberaNota;
  if (!flOferece || situacao?.descricao !== 'ABERTO') return 'nenhuma';
  const permitidas = questionario.qtdMultiTentativas ?? undefined;
  if (permitidas === 0) return 'disponivel';
  // An unknown limit or count offers nothing. With a limit of 2, one used attempt gives
  // `disponivel` and two give `esgotada`.
  if (permitidas === undefined || usadas === undefined) return 'nenhuma';
  return usadas < permitidas ? 'disponivel' : 'esgotada';
}
