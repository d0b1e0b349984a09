import type {Pagina} from '../../../api/gateway/captacaoTypes';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {registros} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';

/** The recruitment service answers some lists as they are, some in a page, and the states now one way, now the other. */
export const lerLista = <Item extends object>(
  resposta: ApiResponse<Pagina<Item> | Item[]>,
): LoadAnswer<Item[]> => {
  if (!resposta.ok) return {ok: false};
  const {data} = resposta;
  return {ok: true, data: registros(Array.isArray(data) ? data : data?.content)};
};
