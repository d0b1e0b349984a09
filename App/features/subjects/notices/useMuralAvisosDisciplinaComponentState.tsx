/*
 * Feeds the notice board of a subject: it loads the messages, reduces them to those with a picture
 * and tells the board how to draw each one. A press stores the address of the picture in
 * dsUrlModalAberto, which is returned with its setter so that the board can show and close the
 * enlarged picture.
 */
import {useMemo, useState} from 'react';

import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {muralAvisosService} from '@/shared/notices/MuralAvisosService';
import {MuralImage} from '@/shared/notices/MuralImage';
import type {MuralSelector} from '@/shared/notices/MuralSelector';
import {imagemDoAviso} from './imagensDosAvisos';

interface ImagemDoAviso {
  dsUrl: string;
  dsTema?: string | null;
}

export const useMuralAvisosDisciplinaComponentState: MuralSelector<ImagemDoAviso> = (cdShortname = '') => {
  const {data, flFetching, hasFailed} = useLoad(() =>
    muralAvisosService().buscarMuralAvisosDisciplinas(cdShortname),
  );
  const [dsUrlModalAberto, setDsUrlModalAberto] = useState<string>();

  const imagens = useMemo(
    () =>
      recordsOf(data?.listData).flatMap(({dsMensagem, dsTema}) => {
        const dsUrl = imagemDoAviso(dsMensagem);
        // The empty array makes flatMap leave out a message without a picture.
        return dsUrl ? [{dsUrl, dsTema}] : [];
      }),
    [data],
  );
  // A failure gives null and not an empty list, so the two stay distinct.
  return {
    state: {data: hasFailed ? null : imagens, fetching: flFetching},
    customRenderItem: ({dsUrl, dsTema}) => (
      <MuralImage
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
