/*
 * Loads one tab's events page by page and tells whether more can be fetched. The total is a manual
 * load, started after each page that succeeds.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {useLoadPages} from '@/core/hooks/useLoadPages';
import {type AbaCalendario, CalendarioService} from './CalendarioService';

export function useAbaCalendario(aba: AbaCalendario, cdShortName: string) {
  const contagem = useLoad(() => CalendarioService.buscarQuantidade(aba, cdShortName), {manual: true});
  const eventos = useLoadPages(async page => {
    const answer = await CalendarioService.buscar(aba, cdShortName, page);
    if (!answer.ok) return answer;
    void contagem.fetch();
    return {ok: true, data: {itens: answer.data ?? [], hasMore: true}};
  });
  const qtDados = contagem.hasFailed ? undefined : contagem.data;
  // An unknown or failed count acts as 0 and offers nothing more. With 23 events, 10 loaded gives
  // true and 23 loaded gives false.
  const possuiMaisRegistros =
    !eventos.flFetching && !eventos.isFetchingMore && eventos.data.length < (qtDados ?? 0);
  return {eventos, possuiMaisRegistros};
}
