import {useEffect} from 'react';

import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {replace} from '@/core/navigation/navigate';
import {montarSourceWebView} from '@/core/texts/youtube';

/**
 * Loads the page that introduces new students to a course. If the course has none, the general welcome to distance
 * learning opens instead.
 */
export function useAmbientacaoGenericaState(cdCurso: string) {
  const {findAmbientacaoByCdCurso} = mainApi();
  const carga = useLoad(() => findAmbientacaoByCdCurso(cdCurso), {key: cdCurso});
  const {data, flFetching, hasFailed} = carga;

  const irParaBoasVindas = useWhenOnTop(() => replace('ConhecaEadGradScreen'));
  const flSemPagina = !flFetching && !hasFailed && !data?.cdCurso && !data?.dsLinkAmbientacao;
  useEffect(() => {
    if (flSemPagina) irParaBoasVindas();
  }, [flSemPagina, irParaBoasVindas]);

  return {carga, webViewSource: montarSourceWebView(data?.dsLinkAmbientacao)};
}
