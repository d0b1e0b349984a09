import {useEffect, useRef, useState} from 'react';

import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import type {ControleServico} from '../../../core/session/types';
import {ImagemMural} from '../../subjects/notices/ImagemMural';
import type {SelectorMural} from '../../subjects/notices/SelectorMural';
import {buscarItensMural, type FonteMural, type ItemMural} from './itensMural';
import {useAbrirLinkMural} from './useAbrirLinkMural';

/** The switch chooses by being there, on or off. A list that is empty or missing chooses nothing. */
function fonteDosServicos(servicos: readonly ControleServico[] | null): FonteMural | undefined {
  if (!servicos?.length) return undefined;
  return servicos.some(({nmServico}) => nmServico === 'BANNER') ? 'banners' : 'avisos';
}

/** The home screen's notices. Their source follows the service switches, which the screen refreshes meanwhile. */
export const useMuralAvisosHomeComponentState: SelectorMural<ItemMural> = () => {
  const {flagsControleServico} = useGlobalContextService();
  const novaFonte = fonteDosServicos(flagsControleServico);
  const [fonte, setFonte] = useState<FonteMural>(novaFonte ?? 'avisos');
  if (novaFonte && novaFonte !== fonte) setFonte(novaFonte);

  const {data, flFetching, flFalhou, fetch} = useLoad(() => buscarItensMural(fonte));
  const carregada = useRef(fonte);
  useEffect(() => {
    if (carregada.current === fonte) return;
    carregada.current = fonte;
    void fetch();
  }, [fonte, fetch]);

  const abrirLink = useAbrirLinkMural();
  return {
    state: {data: flFalhou ? null : (data ?? []), fetching: flFetching && !data},
    customRenderItem: ({dsImagemApp, dsLink, dsBanner}) =>
      dsImagemApp || dsLink ? (
        <ImagemMural
          dsUrl={dsImagemApp}
          dsAviso={dsBanner || 'Aviso da universidade'}
          onPress={() => abrirLink(dsLink)}
        />
      ) : null,
  };
};
