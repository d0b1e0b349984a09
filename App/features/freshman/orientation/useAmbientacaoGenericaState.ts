/*
 * Loads a course's orientation data and turns its link into a web view source, or moves on to
 * `ConhecaEadGradScreen` if there is no page.
 */
import {useEffect} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {replace} from '@/core/navigation/navigate';
import {montarSourceWebView} from '@/core/texts/youtube';

export function useAmbientacaoGenericaState(cdCurso: string) {
  const {findAmbientacaoByCdCurso} = mainApi();
  const carga = useLoad(() => findAmbientacaoByCdCurso(cdCurso), {key: cdCurso});
  const {data, flFetching, hasFailed} = carga;

  const irParaBoasVindas = useWhenOnTop(() => replace('ConhecaEadGradScreen'));
  // A failed load doesn't count, so that its message stays visible. An answer with a course but no
  // link doesn't count either.
  const flSemPagina = !flFetching && !hasFailed && !data?.cdCurso && !data?.dsLinkAmbientacao;
  useEffect(() => {
    if (flSemPagina) irParaBoasVindas();
  }, [flSemPagina, irParaBoasVindas]);

  return {carga, webViewSource: montarSourceWebView(data?.dsLinkAmbientacao)};
}
