import type {SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';

type Conteudo =
  | {texto: string}
  | 'FORMULARIO'
  /** Also contains the form, for another request. */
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
  // For public security, the step with the proof of employment asks this question.
  return situacao.isSegurancaPublica ? 'NADA' : 'PERGUNTA';
}
