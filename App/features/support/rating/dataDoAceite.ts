import dayjs from 'dayjs';

import type {DataHora} from '../../../api/types';
import {instantOf, wallClock} from '../../../core/dates/saoPaulo';

const COM_FUSO = /:.*(Z|[+-][\d:]+)$/i;

/** "10/03/2025, 14:05:09" by the phone's clock; a time without an offset as it stands. Nothing for what is no date. */
export function dataDoAceite(dhInsert: DataHora | null | undefined): string {
  const flNoFusoDoAparelho = typeof dhInsert === 'number' || COM_FUSO.test(dhInsert ?? '');
  const data = flNoFusoDoAparelho ? dayjs(instantOf(dhInsert)) : wallClock(dhInsert);
  return data.isValid() ? data.format('DD/MM/YYYY, HH:mm:ss') : '';
}
