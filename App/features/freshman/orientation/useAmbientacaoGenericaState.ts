import {useEffect} from 'react';

import {useMainApi} from '../../../api/main/MainApi';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {useLoad} from '../../../core/hooks/useLoad';
import {replace} from '../../../core/navigation/navigate';
import {montarSourceWebView} from '../../../core/texts/youtube';

/** The orientation page of a course. One without a page gives way to the welcome to distance learning. */
export function useAmbientacaoGenericaState(cdCurso: string) {
  const {findAmbientacaoByCdCurso} = useMainApi();
  const carga = useLoad(() => findAmbientacaoByCdCurso(cdCurso), {key: cdCurso});
  const {data, flFetching, flFalhou} = carga;

  const irParaBoasVindas = useWhenOnTop(() => replace('ConhecaEadGradScreen'));
  const flSemPagina = !flFetching && !flFalhou && !data?.cdCurso && !data?.dsLinkAmbientacao;
  useEffect(() => {
    if (flSemPagina) irParaBoasVindas();
  }, [flSemPagina, irParaBoasVindas]);

  return {carga, webViewSource: montarSourceWebView(data?.dsLinkAmbientacao)};
}
