import type {EtapaTimelineCaptacao, SituacaoDaInscricao} from './EtapaTimelineCaptacao';

/** All that is known about an application: what every step knows, and what belongs to one of them. */
export interface SituacaoLida
  extends SituacaoDaInscricao, Pick<EtapaTimelineCaptacao, 'flVestibular' | 'dadosAproveitamento'> {
  /** `flAproveitamento` of the credit-transfer step: a request that is read turns it off there alone. */
  flPedindoAproveitamento?: boolean;
}
