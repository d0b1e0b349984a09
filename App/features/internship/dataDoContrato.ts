import type {DataHora} from '@/api/types';
import {dateUtil} from '@/core/dates/dateUtil';
import {toDate} from '@/shared/fields/calendarDay';

/** Formats a date as "09/03/2026". Gives an empty text if the value isn't a date. */
export const dataDoContrato = (data: DataHora | null | undefined): string => dateUtil().ddmmyy(toDate(data));
