import type {ComponentType} from 'react';

import {EtapaAlunoMatriculadoComponent} from './EtapaAlunoMatriculadoComponent';
import {EtapaEmConstrucao} from './EtapaEmConstrucao';
import type {IdEtapa, PropsDaEtapa} from './EtapaTimelineCaptacao';

/** What stands below the title of each step. */
export const corpoDaEtapa: Record<Exclude<IdEtapa, 'INTRO'>, ComponentType<PropsDaEtapa>> = {
  VEST: EtapaEmConstrucao,
  COMP_VINC: EtapaEmConstrucao,
  APROV: EtapaEmConstrucao,
  PGTO: EtapaEmConstrucao,
  ALUNO_MAT: EtapaAlunoMatriculadoComponent,
};
