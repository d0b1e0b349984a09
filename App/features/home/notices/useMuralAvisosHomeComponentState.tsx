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

/**
 * Tells from which of two lists on the server the notices are loaded. Service switches are the server's list of
 * features that the university has turned on or off. If they have an entry "BANNER", even one that is switched off,
 * the notices come from the list of banners. Gives undefined if there are no service switches.
 */
function fonteDosServicos(servicos: readonly ControleServico[] | null | undefined): FonteMural | undefined {
  if (!servicos?.length) return undefined;
  return servicos.some(({nmServico}) => nmServico === 'BANNER') ? 'banners' : 'avisos';
}

/** Loads the notices of the home screen. `fonteDosServicos` tells where they come from. */
export const useMuralAvisosHomeComponentState: MuralSelector<ItemMural> = () => {
  const {servicos, refresh: atualizar} = useServicos();
  const abrirLink = useAbrirLinkMural();

  const fonteCarregada = useRef<FonteMural>(undefined);
  const lidosEm = useRef<number>(undefined);
  const {data, flFetching, hasFailed, fetch, refresh} = useLoad(() => {
    const carregar = async (data: typeof servicos | undefined) => {
      fonteCarregada.current = fonteDosServicos(data) ?? 'avisos';
      const itens = await buscarItensMural(fonteCarregada.current);
      if (itens.ok) lidosEm.current = Date.now();
      return itens;
    };
    return servicos ? carregar(servicos) : atualizar().then(({data}) => carregar(data));
  });

  // Loads the notices again at most once a day, because the picture of each notice takes a request of its own.
  const reler = () => (flFetching || dateUtil().isToday(lidosEm.current) ? undefined : refresh());
  useReloadAfterSave({fetch: reler, refresh: reler});

  const fonte = fonteDosServicos(servicos);
  useEffect(() => {
    if (fonte && fonteCarregada.current && fonte !== fonteCarregada.current) void fetch();
  }, [fonte, fetch]);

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
