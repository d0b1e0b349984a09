import {StackActions} from '@react-navigation/native';

import type {CandidatoCaptacao} from '../../../api/gateway/candidatoTypes';
import type {Nicho} from '../../../api/gateway/captacaoTypes';
import {navigate, navigationRef} from '../../../core/navigation/navigate';
import type {Filtros, FiltrosEscolhidos} from '../catalogue/useBuscaDeCursos';

/** The steps of the application with their parameters. */
export interface EtapasDaInscricao {
  CaptacaoInscricaoFormularioMeusDadosScreen: undefined;
  CaptacaoInscricaoFormularioCursoScreen: undefined;
  CaptacaoInscricaoCadastroCandidatoScreen: undefined;
  CaptacaoInscricaoConcluidaSucessoScreen: {data: CandidatoCaptacao; dsFormaIngressoSelecionada: string};
  CaptacaoInscricaoDetalheCursoScreen: FiltrosEscolhidos | undefined;
  CaptacaoInscricaoPaginaInicialScreen: undefined;
  /** An area of study or a course type. */
  CaptacaoInscricaoResultadoPesquisaScreen: {nichos?: Nicho[]; tipoModalidade?: string} | undefined;
  CaptacaoInscricaoFiltrosScreen: Filtros | undefined;
}

export type EtapaDaInscricao = keyof EtapasDaInscricao;

type Parametros<Etapa extends EtapaDaInscricao> = undefined extends EtapasDaInscricao[Etapa]
  ? [params?: EtapasDaInscricao[Etapa]]
  : [params: EtapasDaInscricao[Etapa]];

/** Opens a step of the application; one that lies open comes back, with the new parameters. */
export function abrirEtapa<Etapa extends EtapaDaInscricao>(
  screen: Etapa,
  ...[params]: Parametros<Etapa>
): void {
  navigate('CaptacaoInscricaoWrapperScreen', {screen, params});
}

/** Puts a step in the place of the one on top. */
export function trocarEtapa<Etapa extends EtapaDaInscricao>(
  screen: Etapa,
  ...[params]: Parametros<Etapa>
): void {
  if (navigationRef.isReady()) navigationRef.dispatch(StackActions.replace(screen, params));
}
