/*
 * Writes the moment of acceptance, in device time if the value fixes an instant, else with the
 * digits it came with; unreadable values give an empty text.
 */
import dayjs from 'dayjs';

import type {DataHora} from '@/api/types';
import {instantOf, wallClock} from '@/core/dates/saoPaulo';

/**
 * The colon demanded first keeps the "-10" of '2025-03-10' from passing for an offset.
 */
const COM_FUSO = /:.*(Z|[+-][\d:]+)$/i;

export function dataDoAceite(dhInsert: DataHora | null | undefined): string {
  const flNoFusoDoAparelho = typeof dhInsert === 'number' || COM_FUSO.test(dhInsert ?? '');
  const data = flNoFusoDoAparelho ? dayjs(instantOf(dhInsert)) : wallClock(dhInsert);
  return data.isValid() ? data.format('DD/MM/YYYY, HH:mm:ss') : '';
}
