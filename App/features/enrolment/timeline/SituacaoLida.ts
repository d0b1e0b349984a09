import type {EtapaTimelineCaptacao, SituacaoDaInscricao} from './EtapaTimelineCaptacao';

/**
 * Everything that the server has told about an application: the state that all steps know, and data that belongs to a
 * single step.
 */
export interface SituacaoLida
  extends SituacaoDaInscricao, Pick<EtapaTimelineCaptacao, 'flVestibular' | 'dadosAproveitamento'> {
  /**
   * The value of `flAproveitamento` for the credit-transfer step alone. It becomes false as soon as the server has a
   * request, while the other steps may still have true.
   */
  flPedindoAproveitamento?: boolean;
}
