/*
 * Filters loaded conversations by name and unread messages, and words the date shown in each row.
 */
import type {Conversa} from '@/api/main/atendimentoTypes';
import type {DataHora} from '@/api/types';
import {dateUtil} from '@/core/dates/dateUtil';
import {searchKey} from '@/core/texts/accents';

const DAY = 86_400_000;

interface FiltroConversas {
  dsFiltro: string;
  flSomenteNaoLidas: boolean;
}

/**
 * The name counts from the fourth character, spaces included. Both sides pass through `searchKey`,
 * and a missing name is searched as empty text.
 */
export const filtrarConversas = (
  conversas: readonly Conversa[],
  {dsFiltro, flSomenteNaoLidas}: FiltroConversas,
): readonly Conversa[] =>
  conversas.filter(
    ({nLida, nmDestinatario}) =>
      (!flSomenteNaoLidas || Number(nLida) > 0) &&
      (dsFiltro.length <= 3 || searchKey(String(nmDestinatario ?? '')).includes(searchKey(dsFiltro))),
  );

export function dataDaConversa(dtTexto: DataHora | null | undefined): string {
  const {isToday, isSameDate, hhmm, ddmmyy} = dateUtil();
  if (isToday(dtTexto)) return hhmm(dtTexto);
  // Today has been ruled out above; yesterday is the date 24 hours ago.
  return isSameDate(dtTexto, Date.now() - DAY) ? 'Ontem' : ddmmyy(dtTexto);
}
