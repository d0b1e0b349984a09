import type {DataHora} from '../../api/types';
import {dateUtil} from '../../core/dates/dateUtil';
import {toDate} from '../../shared/fields/calendarDay';

/** "09/03/2026"; nothing for what is no date. */
export const dataDoContrato = (data: DataHora | null | undefined): string => dateUtil().ddmmyy(toDate(data));
