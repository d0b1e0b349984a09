/*
 * Links each step id to the component that draws the step's body. The components share the props
 * type PropsDaEtapa, so a caller can look one up by id and render it without knowing which it got.
 */
import type {ComponentType} from 'react';

import {EtapaRealizarVestibularComponent} from '../steps/exam/EtapaRealizarVestibularComponent';
import {EtapaAproveitamentoComponent} from '../steps/creditTransfer/EtapaAproveitamentoComponent';
import {EtapaComprovanteVinculoComponent} from '../steps/employmentProof/EtapaComprovanteVinculoComponent';
import {EtapaPagamentoComponent} from '../steps/payment/EtapaPagamentoComponent';
import {EtapaAlunoMatriculadoComponent} from './EtapaAlunoMatriculadoComponent';
import type {IdEtapa, PropsDaEtapa} from './EtapaTimelineCaptacao';

/**
 * INTRO has no body, so callers must rule it out before the lookup. An id added to IdEtapa fails
 * to compile here until it gets a component.
 */
export const corpoDaEtapa: Record<Exclude<IdEtapa, 'INTRO'>, ComponentType<PropsDaEtapa>> = {
  VEST: EtapaRealizarVestibularComponent,
  COMP_VINC: EtapaComprovanteVinculoComponent,
  APROV: EtapaAproveitamentoComponent,
  PGTO: EtapaPagamentoComponent,
  ALUNO_MAT: EtapaAlunoMatriculadoComponent,
};
