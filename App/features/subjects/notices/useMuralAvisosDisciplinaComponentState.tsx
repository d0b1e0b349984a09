import {useMemo, useState} from 'react';

import {useLoad} from '../../../core/hooks/useLoad';
import {ImagemMural} from '../../../shared/notices/ImagemMural';
import {imagemDoAviso} from './imagensDosAvisos';
import {muralAvisosService} from '../../../shared/notices/MuralAvisosService';
import type {SelectorMural} from '../../../shared/notices/SelectorMural';

/** The pictures of a subject's notices; a tap shows one full screen. */
export const useMuralAvisosDisciplinaComponentState: SelectorMural<string> = (cdShortname = '') => {
  const {data, flFetching, flFalhou} = useLoad(() =>
    muralAvisosService().buscarMuralAvisosDisciplinas(cdShortname),
  );
  const [dsUrlModalAberto, setDsUrlModalAberto] = useState<string>();

  const imagens = useMemo(
    () => (data?.listData ?? []).flatMap(({dsMensagem}) => imagemDoAviso(dsMensagem) ?? []),
    [data],
  );
  return {
    state: {data: flFalhou ? null : imagens, fetching: flFetching},
    customRenderItem: dsUrl => (
      <ImagemMural dsUrl={dsUrl} dsAviso="Ampliar aviso" onPress={() => setDsUrlModalAberto(dsUrl)} />
    ),
    dsUrlModalAberto,
    setDsUrlModalAberto,
  };
};
