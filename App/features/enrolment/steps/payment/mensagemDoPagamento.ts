import type {SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';

/** The line of text in the place of the payment; nothing when the first fee can be paid. */
export function mensagemDoPagamento(situacao: SituacaoDaInscricao): string | undefined {
  if (situacao.flSelfieAguardandoAnalise) return 'Análise de comprovante da campanha realizada.';
  // An approved selfie has paid the fee, also when the campaign has ended since.
  if (situacao.flPrimeiraMensalidadePaga || situacao.flSelfieDeferido) return 'Etapa concluída.';
  if (situacao.flComprovanteVinculoEmAnalise)
    return 'Não liberado: aguardando análise do comprovante de vínculo.';
  if (situacao.flAguardandoComprovanteVinculo || situacao.flComprovanteVinculoIndeferido)
    return 'Não liberado: aguardando o envio do comprovante de vínculo.';
  if (situacao.flVestibularPendente) return 'Não liberado: aguardando realização do vestibular';
  if (situacao.flAguardandoAproveitamento) return 'Não liberado: aguardando análise do aproveitamento';
  return undefined;
}
