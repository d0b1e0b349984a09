import {StackActions} from '@react-navigation/native';

import type {CandidatoCaptacao} from '@/api/gateway/candidatoTypes';
import type {Nicho} from '@/api/gateway/captacaoTypes';
import {navigate, navigationRef} from '@/core/navigation/navigate';
import type {Filtros, FiltrosEscolhidos} from '../catalogue/useBuscaDeCursos';

/** The screens on which somebody applies for a course, with their route parameters. */
export interface EtapasDaInscricao {
  CaptacaoInscricaoFormularioMeusDadosScreen: undefined;
  CaptacaoInscricaoFormularioCursoScreen: undefined;
  CaptacaoInscricaoCadastroCandidatoScreen: undefined;
  CaptacaoInscricaoConcluidaSucessoScreen: {data: CandidatoCaptacao; dsFormaIngressoSelecionada: string};
  CaptacaoInscricaoDetalheCursoScreen: FiltrosEscolhidos | undefined;
  CaptacaoInscricaoPaginaInicialScreen: undefined;
  /** The area of study or the course type whose courses are listed. */
  CaptacaoInscricaoResultadoPesquisaScreen: {nichos?: Nicho[]; tipoModalidade?: string} | undefined;
  CaptacaoInscricaoFiltrosScreen: Filtros | undefined;
}

export type EtapaDaInscricao = keyof EtapasDaInscricao;

type Parametros<Etapa extends EtapaDaInscricao> = undefined extends EtapasDaInscricao[Etapa]
  ? [params?: EtapasDaInscricao[Etapa]]
  : [params: EtapasDaInscricao[Etapa]];

/**
 * Opens one of the screens on which somebody applies for a course. If that screen is already open below others, the
 * others close, and the screen gets the new parameters.
 */
export function abrirEtapa<Etapa extends EtapaDaInscricao>(
  screen: Etapa,
  ...[params]: Parametros<Etapa>
): void {
  navigate('CaptacaoInscricaoWrapperScreen', {screen, params});
}

/** Replaces the visible step with another one, so that going back skips the replaced step. */
export function trocarEtapa<Etapa extends EtapaDaInscricao>(
  screen: Etapa,
  ...[params]: Parametros<Etapa>
): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(screen, params));
}
