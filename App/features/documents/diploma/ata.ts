import type {DataHora} from '@/api/types';
import {wallClock} from '@/core/dates/saoPaulo';

/** The server stores the signature of the ceremony's minutes as an acceptance under this name. */
export const ACEITE_DA_ATA = 'ACEITE_NOME_ATA_DIPLOMA';

/** Diplomas registered from this day on open only after the student has signed the minutes. */
const PRIMEIRO_DIA = '2020-11-03';

export function exigeAta(dtRegistroDiploma: DataHora | null | undefined): boolean {
  const registro = wallClock(dtRegistroDiploma);
  return registro.isValid() && !registro.isBefore(wallClock(PRIMEIRO_DIA), 'day');
}
