/*
 * Opens the steps of the registration with parameters checked by type. `EtapasDaInscricao` ties
 * each step to its parameters, and both functions take their argument types from it.
 */
import {StackActions} from '@react-navigation/native';

import type {CandidatoCaptacao} from '@/api/gateway/candidatoTypes';
import type {Nicho} from '@/api/gateway/captacaoTypes';
import {navigate, navigationRef} from '@/core/navigation/navigate';
import type {Filtros, FiltrosEscolhidos} from '../catalogue/useBuscaDeCursos';

export interface EtapasDaInscricao {
  CaptacaoInscricaoFormularioMeusDadosScreen: undefined;
  CaptacaoInscricaoFormularioCursoScreen: undefined;
  CaptacaoInscricaoCadastroCandidatoScreen: undefined;
  CaptacaoInscricaoConcluidaSucessoScreen: {data: CandidatoCaptacao; dsFormaIngressoSelecionada: string};
  CaptacaoInscricaoDetalheCursoScreen: FiltrosEscolhidos | undefined;
  CaptacaoInscricaoPaginaInicialScreen: undefined;
  CaptacaoInscricaoResultadoPesquisaScreen: {nichos?: Nicho[]; tipoModalidade?: string} | undefined;
  CaptacaoInscricaoFiltrosScreen: Filtros | undefined;
}

export type EtapaDaInscricao = keyof EtapasDaInscricao;

/**
 * The argument may be left out only where the step accepts undefined: the filters open without
 * one, but the success screen demands its data.
 */
type Parametros<Etapa extends EtapaDaInscricao> = undefined extends EtapasDaInscricao[Etapa]
  ? [params?: EtapasDaInscricao[Etapa]]
  : [params: EtapasDaInscricao[Etapa]];

/** If the screen is already open below others, these close. */
export function abrirEtapa<Etapa extends EtapaDaInscricao>(
  screen: Etapa,
  ...[params]: Parametros<Etapa>
): void {
  // Goes through the wrapper route and names the step inside it, so it also works from outside the
  // flow.
  navigate('CaptacaoInscricaoWrapperScreen', {screen, params});
}

export function trocarEtapa<Etapa extends EtapaDaInscricao>(
  screen: Etapa,
  ...[params]: Parametros<Etapa>
): void {
  // Takes the place of the current screen, so going back skips it. Before the navigation container
  // is ready, the call does nothing.
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(screen, params));
}
