import {useMemo, useState} from 'react';

import {useLoad} from '../../../core/hooks/useLoad';
import {registros} from '../../../core/http/registros';
import {ImagemMural} from '../../../shared/notices/ImagemMural';
import {imagemDoAviso} from './imagensDosAvisos';
import {muralAvisosService} from '../../../shared/notices/MuralAvisosService';
import type {SelectorMural} from '../../../shared/notices/SelectorMural';

interface ImagemDoAviso {
  dsUrl: string;
  dsTema?: string | null;
}

/** The pictures of a subject's notices; a tap shows one full screen. */
export const useMuralAvisosDisciplinaComponentState: SelectorMural<ImagemDoAviso> = (cdShortname = '') => {
  const {data, flFetching, flFalhou} = useLoad(() =>
    muralAvisosService().buscarMuralAvisosDisciplinas(cdShortname),
  );
  const [dsUrlModalAberto, setDsUrlModalAberto] = useState<string>();

  const imagens = useMemo(
    () =>
      registros(data?.listData).flatMap(({dsMensagem, dsTema}) => {
        const dsUrl = imagemDoAviso(dsMensagem);
        return dsUrl ? [{dsUrl, dsTema}] : [];
      }),
    [data],
  );
  return {
    state: {data: flFalhou ? null : imagens, fetching: flFetching},
    customRenderItem: ({dsUrl, dsTema}) => (
      <ImagemMural
        dsUrl={dsUrl}
        dsAviso="Ampliar aviso"
        dsTitulo={dsTema || 'Aviso'}
        onPress={() => setDsUrlModalAberto(dsUrl)}
      />
    ),
    dsUrlModalAberto,
    setDsUrlModalAberto,
  };
};
