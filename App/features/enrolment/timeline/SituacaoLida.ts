import type {EtapaTimelineCaptacao, SituacaoDaInscricao} from './EtapaTimelineCaptacao';

/**
 * Everything that the server has told about an application: the state that all steps know, and data that belongs to a
 * single step.
 */
export interface SituacaoLida
  extends SituacaoDaInscricao, Pick<EtapaTimelineCaptacao, 'flVestibular' | 'dadosAproveitamento'> {
  /**
   * Whether the credit-transfer step shows the form for a request. It becomes false as soon as the server has a
   * request. The other steps use `flAproveitamento`, which may still be true then.
   */
  flPedindoAproveitamento?: boolean;
}
