import type {EtapaTimelineCaptacao, SituacaoDaInscricao} from './EtapaTimelineCaptacao';

export interface SituacaoLida
  extends SituacaoDaInscricao, Pick<EtapaTimelineCaptacao, 'flVestibular' | 'dadosAproveitamento'> {
  /** False as soon as the server has a request, while `flAproveitamento` stays true until the decision. */
  flPedindoAproveitamento?: boolean;
}
