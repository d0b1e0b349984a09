/*
 * Loads the structured classes of one bimestre page by page, next to a separate count that decides
 * whether more remain.
 */
import {mainApi} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {useLoadPages} from '@/core/hooks/useLoadPages';
import {useDisciplina} from '../public/DisciplinaContext';

export function useAulaEstruturadaComponentState(numeroBimestre: number) {
  const {cdShortname = ''} = useDisciplina();
  const {getListAulasEstruturadas, getCountAulasEstruturadas} = mainApi();
  const quantidade = useLoad(() => getCountAulasEstruturadas({cdShortname, numeroBimestre}));

  const paginas = useLoadPages(async posicao => {
    // posicao counts from 0 and pagina from 1, so position 2 asks for page 3.
    const answer = await getListAulasEstruturadas({cdShortname, numeroBimestre, pagina: posicao + 1});
    if (!answer.ok) return answer;
    const itens = recordsOf(answer.data);
    // The total promised more classes, so an empty page is a failure.
    if (posicao > 0 && !itens.length) return {ok: false};
    // The pages never announce an end themselves. possuiMaisRegistros compares paginas.data.length
    // with the count: 20 of 45 leaves more, and a missing count is taken as 0.
    return {ok: true, data: {itens, hasMore: true}};
  });

  return {
    carga: {
      ...paginas,
      fetch: async () => {
        // A retry also repeats a failed count, without waiting for it.
        if (quantidade.hasFailed) void quantidade.fetch();
        await paginas.fetch();
      },
    },
    quantidade,
    possuiMaisRegistros: paginas.data.length < (quantidade.data ?? 0),
  };
}
