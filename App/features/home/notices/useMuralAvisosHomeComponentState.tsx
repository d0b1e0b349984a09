import {useEffect, useRef} from 'react';

import {useSharedRequest} from '../../../core/hooks/SharedRequests';
import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import type {ControleServico} from '../../../core/session/types';
import {useControleServicoService} from '../../../shared/access/useControleServicoService';
import {ImagemMural} from '../../../shared/notices/ImagemMural';
import type {SelectorMural} from '../../../shared/notices/SelectorMural';
import {buscarItensMural, type FonteMural, type ItemMural} from './itensMural';
import {useAbrirLinkMural} from './useAbrirLinkMural';

/** The switch chooses by being there, on or off. A list that is empty or missing chooses nothing. */
function fonteDosServicos(servicos: readonly ControleServico[] | null | undefined): FonteMural | undefined {
  if (!servicos?.length) return undefined;
  return servicos.some(({nmServico}) => nmServico === 'BANNER') ? 'banners' : 'avisos';
}

/** The home screen's notices, from the source that the service switches name. */
export const useMuralAvisosHomeComponentState: SelectorMural<ItemMural> = () => {
  const {flagsControleServico} = useGlobalContextService();
  const {buscarServicosParaStorage} = useControleServicoService();
  const buscarServicos = useSharedRequest(buscarServicosParaStorage);
  const abrirLink = useAbrirLinkMural();

  const fonteCarregada = useRef<FonteMural>(undefined);
  const {data, flFetching, flFalhou, fetch} = useLoad(() => {
    const carregar = (servicos: typeof flagsControleServico | undefined) => {
      fonteCarregada.current = fonteDosServicos(servicos) ?? 'avisos';
      return buscarItensMural(fonteCarregada.current);
    };
    return flagsControleServico ? carregar(flagsControleServico) : buscarServicos().then(carregar);
  });

  const fonte = fonteDosServicos(flagsControleServico);
  useEffect(() => {
    if (fonte && fonteCarregada.current && fonte !== fonteCarregada.current) void fetch();
  }, [fonte, fetch]);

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
