/*
 * Gives the closing text of the exam step, or undefined while the exam is pending, which is tested
 * first and outranks the other flags.
 */
import type {EtapaTimelineCaptacao} from '../../timeline/EtapaTimelineCaptacao';

export function situacaoDoVestibular({
  flVestibularPendente,
  flVestibularDispensado,
  flVestibular,
}: EtapaTimelineCaptacao): string | undefined {
  if (flVestibularPendente) return undefined;
  if (!flVestibular) return 'Dispensado - não obrigatório';
  return flVestibularDispensado ? 'Vestibular dispensado - não obrigatório' : 'Vestibular realizado';
}
