/*
 * Keeps the state of the labs screen: it loads the atlases, the virtual experiments and a flag on
 * external services, and derives from them the cards and the lists behind them. A pressed card
 * leads to a web page or opens one of the bottom sheets. A virtual experiment takes two steps:
 * choosing it signs a launch, stores it and asks for confirmation, and confirming passes the
 * stored launch to the web view screen.
 */
import {useRef, useState} from 'react';

import type {AtlasLaboratorio, ExperimentoLabVirtual} from '@/api/main/ambiente/cursoTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {saysNone} from '@/core/http/saysNone';
import type {ApiResponse} from '@/core/http/types';
import {navigate} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {buscarFlagsPorCodigo} from '@/shared/access/servicos';
import {usePermissoes} from '@/shared/access/usePermissoes';
import type {LoadState} from '@/shared/screens/LoadState';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {
  ATLAS,
  atlasPermitidos,
  type CardLaboratorio,
  cartoesDe,
  disciplinasDe,
  LAB_VIRTUAL,
} from './laboratorios';
import {type LaunchLabVirtual, montarLaunchLabVirtual} from './launch/montarLaunchLabVirtual';

/**
 * The route gets an empty text if the address is missing, never null or undefined.
 */
const abrirPagina = (url: string | null | undefined, title: string) =>
  navigate('LaboratoriosWebViewScreen', {url: url ?? '', appBar: {title}});

/**
 * An answer that saysNone recognises counts as a successful load of an empty list, so the screen
 * does not treat it as a failure. Other answers pass through unchanged, real failures included.
 */
const ouNenhum = <T>(lista: ApiResponse<T[]>) => (saysNone(lista) ? {ok: true as const, data: []} : lista);

interface ListaDoCard {
  load: LoadState<unknown>;
  defaultFailureText: string;
}

export function useLaboratoriosScreenState() {
  const {userDetail} = useGlobalContextService();
  const {getLaboratoriosAtlas, getLaboratoriosLabVirtual} = mainApi();
  const {isAllowed} = usePermissoes();
  const cargaAtlas = useLoad(async () => ouNenhum(await getLaboratoriosAtlas()));
  const cargaExperimentos = useLoad(async () => ouNenhum(await getLaboratoriosLabVirtual()));
  const {data: servicosExternos} = useLoad(() => buscarFlagsPorCodigo('LAB_VIRTUAL_SERVICOS_EXTERNOS'));

  const folhaAtlas = useRef<BottomSheetRef>(null);
  const folhaExperimentos = useRef<BottomSheetRef>(null);
  const folhaAviso = useRef<BottomSheetRef>(null);
  const folhaConfirmacao = useRef<BottomSheetRef>(null);
  // Null until an experiment has been signed. The experiment is kept beside the form, so that it
  // travels with it to the web view screen.
  const [launch, setLaunch] = useState<(LaunchLabVirtual & {experimento: ExperimentoLabVirtual}) | null>(
    null,
  );

  // Filtered before the cards are made: if no loaded atlas is permitted, flTemAtlas is false just
  // as if none existed.
  const atlas = atlasPermitidos(cargaAtlas.data ?? [], isAllowed);
  const experimentos = cargaExperimentos.data ?? [];
  // Only an explicit false switches the external services off. While the flag has not arrived, the
  // value is undefined and counts as true.
  const flServicosExternos = servicosExternos?.entity !== false;

  // Found by the id of the card; each entry joins a load with the text for its failure.
  const listas: Partial<Record<string, ListaDoCard>> = {
    [ATLAS]: {load: cargaAtlas, defaultFailureText: 'Não foi possível carregar os atlas'},
    // If the virtual labs open only on a computer, the app needs no list of them.
    [LAB_VIRTUAL]: flServicosExternos
      ? {load: cargaExperimentos, defaultFailureText: 'Não foi possível carregar os laboratórios virtuais'}
      : undefined,
  };

  return {
    cargas: [cargaAtlas, cargaExperimentos],
    cards: cartoesDe({
      isPermitido: isAllowed,
      flTemAtlas: atlas.length > 0,
      flTemExperimentos: experimentos.length > 0,
      flServicosExternos,
    }),
    listas,
    atlas,
    disciplinas: disciplinasDe(experimentos),
    folhaAtlas,
    folhaExperimentos,
    folhaAviso,
    folhaConfirmacao,

    // An address of the card itself comes first. Without one, the virtual lab opens its
    // experiments, or the notice if external services are off, and any other card opens the
    // atlases, so a new kind of card without url would land there too.
    onCardPress({id, url, titulo}: CardLaboratorio) {
      if (url) abrirPagina(url, titulo);
      else if (id !== LAB_VIRTUAL) folhaAtlas.current?.open();
      else (flServicosExternos ? folhaExperimentos : folhaAviso).current?.open();
    },
    onAbrirAtlas: ({dsLinkAtlas}: AtlasLaboratorio) => abrirPagina(dsLinkAtlas, 'Atlas'),
    // Signing happens before the confirmation is asked. If there is no account for the semester,
    // the method stops at once: nothing is stored and the list of experiments stays open.
    onAcessarExperimento(experimento: ExperimentoLabVirtual) {
      const assinado = montarLaunchLabVirtual({experimento, usuario: userDetail ?? {}});
      if (!assinado) return;
      setLaunch({...assinado, experimento});
      folhaExperimentos.current?.close();
      folhaConfirmacao.current?.open();
    },
    // Does nothing as long as no launch is stored. The route receives the url, the signed params
    // and the experiment together.
    onConfirmarAcessoExterno() {
      if (launch) navigate('LaboratoriosWebViewScreen', {...launch, appBar: {title: 'Laboratório Virtual'}});
    },
  };
}
