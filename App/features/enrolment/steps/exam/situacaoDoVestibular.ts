import type {EtapaTimelineCaptacao} from '../../timeline/EtapaTimelineCaptacao';

/** Tells that the exam is done or not required; undefined if the applicant still has to pass it. */
export function situacaoDoVestibular({
  flVestibularPendente,
  flVestibularDispensado,
  flVestibular,
}: EtapaTimelineCaptacao): string | undefined {
  if (flVestibularPendente) return undefined;
  // An empty value means that the university has no record of an exam.
  if (!flVestibular) return 'Dispensado - não obrigatório';
  return flVestibularDispensado ? 'Vestibular dispensado - não obrigatório' : 'Vestibular realizado';
}
