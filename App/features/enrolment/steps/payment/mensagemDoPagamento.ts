import type {SituacaoDaInscricao} from '../../timeline/EtapaTimelineCaptacao';

/** Undefined if the applicant can pay the first fee, or send a selfie instead. */
export function mensagemDoPagamento(situacao: SituacaoDaInscricao): string | undefined {
  if (situacao.flSelfieAguardandoAnalise) return 'Análise de comprovante da campanha realizada.';
  // In some campaigns the first month is free for applicants who send a selfie.
  if (situacao.flPrimeiraMensalidadePaga || situacao.flSelfieDeferido) return 'Etapa concluída.';
  if (situacao.flComprovanteVinculoEmAnalise)
    return 'Não liberado: aguardando análise do comprovante de vínculo.';
  if (situacao.flAguardandoComprovanteVinculo || situacao.flComprovanteVinculoIndeferido)
    return 'Não liberado: aguardando o envio do comprovante de vínculo.';
  if (situacao.flVestibularPendente) return 'Não liberado: aguardando realização do vestibular';
  if (situacao.flAguardandoAproveitamento) return 'Não liberado: aguardando análise do aproveitamento';
  return undefined;
}
