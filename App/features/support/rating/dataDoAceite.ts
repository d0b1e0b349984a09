import dayjs from 'dayjs';

import type {DataHora} from '@/api/types';
import {instantOf, wallClock} from '@/core/dates/saoPaulo';

const COM_FUSO = /:.*(Z|[+-][\d:]+)$/i;

/**
 * Formats the time at which the student accepted a term, as "10/03/2025, 14:05:09" in the phone's time zone. A time
 * that was sent without a time zone isn't converted. Gives an empty text if there is no valid time.
 */
export function dataDoAceite(dhInsert: DataHora | null | undefined): string {
  const flNoFusoDoAparelho = typeof dhInsert === 'number' || COM_FUSO.test(dhInsert ?? '');
  const data = flNoFusoDoAparelho ? dayjs(instantOf(dhInsert)) : wallClock(dhInsert);
  return data.isValid() ? data.format('DD/MM/YYYY, HH:mm:ss') : '';
}
