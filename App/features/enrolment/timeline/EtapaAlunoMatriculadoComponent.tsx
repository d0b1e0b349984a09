/*
 * Shows the text of the last step, chosen from the flags of the application.
 */
import type {PropsDaEtapa, SituacaoDaInscricao} from './EtapaTimelineCaptacao';
import {TextoDaEtapa} from './TextoDaEtapa';

export const EtapaAlunoMatriculadoComponent = ({rowData}: Pick<PropsDaEtapa, 'rowData'>) => (
  <TextoDaEtapa>{mensagemDaMatricula(rowData)}</TextoDaEtapa>
);

export function mensagemDaMatricula(situacao: SituacaoDaInscricao): string {
  const {flPrimeiraMensalidadePaga, flSelfieAguardandoAnalise, flSelfieDeferido} = situacao;
  // A selfie still under analysis is enough for the congratulations, even if nothing was paid.
  if (flPrimeiraMensalidadePaga || flSelfieAguardandoAnalise || flSelfieDeferido)
    return 'Parabéns! Você receberá os dados de acesso ao ambiente de estudo via e-mail ou poderá acompanhar também aqui pelo Norvel App.';
  // A refused selfie with a free first fee leads here and asks for the selfie again.
  return situacao.flPrimeiraMensalidadeGratuita
    ? 'Aguardando o envio da selfie para garantir a primeira mensalidade gratuita.'
    : 'Aguardando a confirmação do pagamento da primeira mensalidade.';
}
