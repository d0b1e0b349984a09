/*
 * Maps the state of an enrolment to the body of the proof step: a fixed text, or a keyword that
 * the caller turns into a view. The first matching flag wins, so a pending exam hides the form.
 */
import type {SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';

/** "PERGUNTA" asks whether the applicant wants credit transfer. */
type Conteudo = {texto: string} | 'FORMULARIO' | 'PERGUNTA' | 'NADA';

export function conteudoDoComprovante(situacao: SituacaoDaInscricao): Conteudo {
  if (situacao.flVestibularPendente)
    return {texto: 'Não liberado, aguardando realização e aprovação no vestibular.'};
  if (situacao.flAguardandoComprovanteVinculo) return 'FORMULARIO';
  if (situacao.flComprovanteVinculoEmAnalise)
    return {
      texto: 'Sua solicitação está em análise. Em breve estaremos exibindo aqui o status de sua solicitação.',
    };
  // An accepted proof with an unpaid first fee gives "PERGUNTA"; once the fee is paid it gives
  // "NADA".
  return situacao.flComprovanteVinculoDeferido && !situacao.flPrimeiraMensalidadePaga ? 'PERGUNTA' : 'NADA';
}
