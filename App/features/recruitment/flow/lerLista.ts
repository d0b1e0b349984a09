/*
 * Brings the two shapes of a list answer, a plain array or a page with the items in `content`, to
 * one load result, and reduces a failed answer to `ok: false`.
 */
import type {Pagina} from '@/api/gateway/captacaoTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';
import type {ApiResponse} from '@/core/http/types';

export const lerLista = <Item extends object>(
  resposta: ApiResponse<Pagina<Item> | Item[]>,
): LoadAnswer<Item[]> => {
  if (!resposta.ok) return {ok: false};
  const {data} = resposta;
  return {ok: true, data: recordsOf(Array.isArray(data) ? data : data?.content)};
};
