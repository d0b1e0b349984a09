import type {SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';

type Conteudo =
  | {texto: string}
  /** Only the form in which the applicant requests credit transfer. */
  | 'FORMULARIO'
  /** The decision about the earlier request, and the form for a new one. */
  | 'RESULTADO'
  | 'PERGUNTA'
  | 'NADA';

export function conteudoDoAproveitamento(situacao: SituacaoDaInscricao): Conteudo {
  if (situacao.flAguardandoComprovanteVinculo)
    return {texto: 'Não liberado: aguardando o envio do comprovante de vínculo.'};
  if (situacao.flComprovanteVinculoEmAnalise)
    return {texto: 'Não liberado: aguardando análise do comprovante de vínculo.'};
  if (situacao.flAproveitamento) return 'FORMULARIO';
  if (situacao.flAproveitamentoEmAnalise)
    return {
      texto: 'Sua solicitação está em análise. Em breve estaremos exibindo aqui o status de sua solicitação.',
    };
  if (situacao.flComprovanteVinculoDeferido) return 'NADA';
  if (situacao.flAproveitamentoDeferido || situacao.flAproveitamentoIndeferido) return 'RESULTADO';
  // Applicants for the course in public security aren't asked here whether they want credit transfer, because the
  // step with the proof of employment asks that.
  return situacao.isSegurancaPublica ? 'NADA' : 'PERGUNTA';
}
