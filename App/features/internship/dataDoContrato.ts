/*
 * Formats a contract's date, which may be null or undefined, for display.
 */
import type {DataHora} from '@/api/types';
import {dateUtil} from '@/core/dates/dateUtil';
import {toDate} from '@/shared/fields/calendarDay';

export const dataDoContrato = (data: DataHora | null | undefined): string => dateUtil().ddmmyy(toDate(data));
