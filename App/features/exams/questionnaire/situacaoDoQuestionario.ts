import type {Questao, Questionario} from '../../../api/main/ensino/questionariosTypes';

export const SituacaoQuestionario = {ABERTO: 'A', ENCERRADO: 'F', NAO_INICIADO: 'N'} as const;

/** Known to take no more answers. */
export const isEncerrado = ({finalizado, situacao}: Questionario): boolean =>
  finalizado === true || situacao?.codigo === SituacaoQuestionario.ENCERRADO;

export const isRespondida = ({anulada, resposta}: Questao): boolean => Boolean(anulada || resposta);

/** All questions are answered or annulled, and the answers still count. An empty list has none left to answer. */
export const flPodeFinalizar = (questionario: Questionario, questoes: readonly Questao[]): boolean =>
  !isEncerrado(questionario) && questoes.every(isRespondida);

export type OfertaDeTentativa = 'nenhuma' | 'esgotada' | 'disponivel';

/** Whether a finished questionnaire can be answered again, by the new attempts used, as far as those are known. */
export function ofertaDeTentativa(questionario: Questionario, usadas: number | undefined): OfertaDeTentativa {
  const {isMultiTentativas, finalizado, mostrarNota, liberaNota, situacao} = questionario;
  const flOferece = isMultiTentativas && finalizado && mostrarNota && liberaNota;
  if (!flOferece || situacao?.descricao !== 'ABERTO') return 'nenhuma';
  const permitidas = questionario.qtdMultiTentativas ?? undefined;
  if (permitidas === 0) return 'disponivel';
  if (permitidas === undefined || usadas === undefined) return 'nenhuma';
  return usadas < permitidas ? 'disponivel' : 'esgotada';
}
