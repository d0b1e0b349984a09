import type {DataHora} from '@/api/types';
import {wallClock} from '@/core/dates/saoPaulo';

/**
 * The name under which the server stores that a graduate has accepted the minutes of the graduation ceremony. This
 * acceptance counts as the signature.
 */
export const ACEITE_DA_ATA = 'ACEITE_NOME_ATA_DIPLOMA';

/** Diplomas registered on this day or later open only after the student has signed the minutes of the ceremony. */
const PRIMEIRO_DIA = '2020-11-03';

export function exigeAta(dtRegistroDiploma: DataHora | null | undefined): boolean {
  const registro = wallClock(dtRegistroDiploma);
  return registro.isValid() && !registro.isBefore(wallClock(PRIMEIRO_DIA), 'day');
}
