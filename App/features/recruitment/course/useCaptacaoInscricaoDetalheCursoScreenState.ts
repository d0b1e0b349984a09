/*
 * Connects the course detail screen to the choices of the registration flow. When the chosen
 * course or study centre changes while the screen is in front, its data are loaded, and the panel
 * and offer are written back to the flow through `definir`. The loaded data carry a key, and the
 * effects here use them only if that key matches the present choice. The view and cart events are
 * built from the same `visto` object, and two refs remember what was last loaded and last logged.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';

import type {CursoCaptacao} from '@/api/gateway/captacaoTypes';
import {useFirebaseService} from '@/core/firebase/useFirebaseService';
import {useOnTop} from '@/core/hooks/useOnTop';
import {links} from '@/core/platform/phone/links';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {joinPresent} from '@/core/texts/joinPresent';
import {type FiltrosEscolhidos, useBuscaDeCursos} from '../catalogue/useBuscaDeCursos';
import {useEscolhaDeCurso} from '../catalogue/useEscolhaDeCurso';
import {useCaptacaoInscricaoContextService} from '../flow/CaptacaoInscricaoContext';
import {abrirEtapa, trocarEtapa} from '../flow/navegarNaInscricao';
import {buscaNoMapa, enderecoDoPolo} from './enderecoDoPolo';
import {cursoNoCarrinho, visaoDoCurso} from './eventosDoCurso';
import {
  chaveDoCurso,
  useCaptacaoInscricaoDetalheCursoCompartilhadaState,
} from './useCaptacaoInscricaoDetalheCursoCompartilhadaState';

export function useCaptacaoInscricaoDetalheCursoScreenState(params: FiltrosEscolhidos | undefined) {
  const {definir, ...escolhas} = useCaptacaoInscricaoContextService();
  const {cursoSelecionado, cidadeSelecionada, estadoSelecionado, modalidadeSelecionada} = escolhas;
  const {logEvent} = useFirebaseService();
  const {buscarDados, chave, ...carga} = useCaptacaoInscricaoDetalheCursoCompartilhadaState();
  const busca = useBuscaDeCursos(params);
  const {escolher, idOcupado} = useEscolhaDeCurso();
  // A tapped search result opens on a new screen, so this one must not load it.
  const flNoTopo = useIsFocused() && !idOcupado;
  const isOnTop = useOnTop();

  const idCurso = cursoSelecionado?.idCurso;
  const idPolo = cidadeSelecionada?.idPolo;
  // The centre is compared with undefined only, so a code that is falsy for another reason still
  // counts as chosen, while an empty course code does not.
  const chaveEscolhida = idCurso && idPolo !== undefined ? chaveDoCurso(idCurso, idPolo) : undefined;
  const flDesteCurso = chave === chaveEscolhida;
  // After a change of course the shared state may still hold the former one. Until the keys match,
  // these three are undefined, so the former price is neither logged nor passed on as that of the
  // new course.
  const {meuCurso: painel, precoCursoPolo: preco, dadosCursoPolo} = flDesteCurso ? carga : {};

  const carregar = async () => {
    if (idCurso && idPolo !== undefined) await buscarDados(idCurso, idPolo);
  };
  const carregado = useRef<unknown[]>([]);
  // An effect event reads the latest `carregar` without making it a dependency. Coming back to the
  // screen runs the effect again, but `mudou` finds the same two objects and nothing is loaded
  // twice.
  const aoEscolher = useEffectEvent(() => {
    if (mudou(carregado, [cursoSelecionado, cidadeSelecionada])) void carregar();
  });
  useEffect(() => {
    if (flNoTopo) aoEscolher();
  }, [flNoTopo, cursoSelecionado, cidadeSelecionada]);

  const visto = {escolhas, painel, preco};
  const relatado = useRef<unknown[]>([]);
  const aoVer = useEffectEvent((...dados: unknown[]) => {
    // The course is checked first: without one, `mudou` does not run, so the values are not marked
    // as logged before an event could be sent.
    if (cursoSelecionado && mudou(relatado, dados)) void logEvent('view_item', visaoDoCurso(visto));
  });
  useEffect(() => {
    if (flNoTopo)
      aoVer(preco, painel, estadoSelecionado, cidadeSelecionada, modalidadeSelecionada, cursoSelecionado);
  }, [
    flNoTopo,
    preco,
    painel,
    estadoSelecionado,
    cidadeSelecionada,
    modalidadeSelecionada,
    cursoSelecionado,
  ]);

  // The registration form needs these data.
  useEffect(() => {
    if (flNoTopo) definir({meuCurso: painel, dadosCursoPolo});
  }, [flNoTopo, definir, painel, dadosCursoPolo]);

  return {
    ...carga,
    escolhas,
    busca,
    idOcupado,
    flFetching: chaveEscolhida !== undefined && (carga.flFetching || !flDesteCurso),
    carregar,
    onComoChegarClick: () =>
      void links.open(
        buscaNoMapa(
          carga.polo
            ? enderecoDoPolo(carga.polo)
            : joinPresent(', ', cidadeSelecionada?.nmPolo, estadoSelecionado?.nmEstado),
        ),
      ),
    onRegulamentoPress: () => void links.open(EnvironmentConfig.urlRegulamentosEad),
    onQueroMeInscreverPress: () => {
      if (!isOnTop()) return;
      void logEvent('add_to_cart', cursoNoCarrinho(visto));
      abrirEtapa('CaptacaoInscricaoCadastroCandidatoScreen');
    },
    onFiltrosPress: () => abrirEtapa('CaptacaoInscricaoFiltrosScreen', busca.filtros),
    onIrParaHome: () => abrirEtapa('CaptacaoInscricaoPaginaInicialScreen'),
    onCursoPress: async (curso: CursoCaptacao) => {
      // The detail screen is replaced, not stacked, so going back does not pass through the former
      // course. If `escolher` gives a falsy result, the present screen stays.
      if (await escolher(curso)) trocarEtapa('CaptacaoInscricaoDetalheCursoScreen');
    },
  };
}

/**
 * Compares by identity and also stores the new values, so a second call with the same ones gives
 * false. The refs start as [], so a first call with two values differs in length (0 against 2) and
 * gives true even if both are undefined.
 */
function mudou(antes: {current: unknown[]}, agora: unknown[]): boolean {
  const flMudou =
    agora.length !== antes.current.length || agora.some((valor, i) => valor !== antes.current[i]);
  antes.current = agora;
  return flMudou;
}
