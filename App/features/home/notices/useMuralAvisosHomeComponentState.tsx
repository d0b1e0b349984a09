/*
 * Supplies the home notice board with its items and with the way to draw each one. The list of
 * services decides whether the items come from the banners or from the notices. Each load notes
 * its source and, if it succeeds, its time. These two notes later decide whether a change of
 * services calls for a new fetch and whether a reload can be skipped.
 */
import {useEffect, useRef} from 'react';

import {dateUtil} from '@/core/dates/dateUtil';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import type {ControleServico} from '@/core/session/types';
import {useServicos} from '@/shared/access/useServicos';
import {MuralImage} from '@/shared/notices/MuralImage';
import type {MuralSelector} from '@/shared/notices/MuralSelector';
import {buscarItensMural, type FonteMural, type ItemMural} from './itensMural';
import {useAbrirLinkMural} from './useAbrirLinkMural';

/** Even a "BANNER" entry that is switched off means that the notices come from the banners. */
function fonteDosServicos(servicos: readonly ControleServico[] | null | undefined): FonteMural | undefined {
  if (!servicos?.length) return undefined;
  return servicos.some(({nmServico}) => nmServico === 'BANNER') ? 'banners' : 'avisos';
}

export const useMuralAvisosHomeComponentState: MuralSelector<ItemMural> = () => {
  const {servicos, refresh: atualizar} = useServicos();
  const abrirLink = useAbrirLinkMural();

  const fonteCarregada = useRef<FonteMural>(undefined);
  const lidosEm = useRef<number>(undefined);
  const {data, flFetching, hasFailed, fetch, refresh} = useLoad(() => {
    const carregar = async (data: typeof servicos | undefined) => {
      // Without a list of services, or with an empty one, the notices are the source.
      fonteCarregada.current = fonteDosServicos(data) ?? 'avisos';
      const itens = await buscarItensMural(fonteCarregada.current);
      // A failed read leaves the time as it was, so it doesn't use up the one reload of the day.
      if (itens.ok) lidosEm.current = Date.now();
      return itens;
    };
    // Before the services are known, they are requested first, and the source comes from that
    // answer rather than from this render's `servicos`.
    return servicos ? carregar(servicos) : atualizar().then(({data}) => carregar(data));
  });

  // At most once a day, because the picture of each banner takes a request of its own.
  const reler = () => (flFetching || dateUtil().isToday(lidosEm.current) ? undefined : refresh());
  useReloadAfterSave({fetch: reler, refresh: reler});

  const fonte = fonteDosServicos(servicos);
  useEffect(() => {
    // If a load fell back to 'avisos' and a "BANNER" service turns up later, the sources differ
    // and the items are fetched again.
    if (fonte && fonteCarregada.current && fonte !== fonteCarregada.current) void fetch();
  }, [fonte, fetch]);

  // `null` stands for a failure and an empty list for nothing to show. Items already loaded stay
  // visible during a reload.
  return {
    state: {data: hasFailed ? null : (data ?? []), fetching: flFetching && !data},
    customRenderItem: ({dsImagemApp, dsLink, dsBanner}) =>
      dsImagemApp || dsLink ? (
        <MuralImage
          dsUrl={dsImagemApp}
          dsAviso={dsBanner || 'Aviso da universidade'}
          onPress={() => abrirLink(dsLink)}
        />
      ) : null,
  };
};
