import type {EtapaTimelineCaptacao} from '../../timeline/EtapaTimelineCaptacao';

/** How the exam was left behind; nothing while it is still to be passed. */
export function situacaoDoVestibular({
  flVestibularPendente,
  flVestibularDispensado,
  flVestibular,
}: EtapaTimelineCaptacao): string | undefined {
  if (flVestibularPendente) return undefined;
  // The university has no record of an exam.
  if (!flVestibular) return 'Dispensado - não obrigatório';
  return flVestibularDispensado ? 'Vestibular dispensado - não obrigatório' : 'Vestibular realizado';
}
