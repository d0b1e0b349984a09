import type {PropsDaEtapa} from './EtapaTimelineCaptacao';
import {TextoDaEtapa} from './TextoDaEtapa';

/** Stands in for the body of a step that isn't built yet. */
export const EtapaEmConstrucao = ({rowData}: PropsDaEtapa) => (
  <TextoDaEtapa>A etapa {rowData.id} ainda não foi construída.</TextoDaEtapa>
);
