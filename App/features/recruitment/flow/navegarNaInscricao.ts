import {StackActions} from '@react-navigation/native';

import type {CandidatoCaptacao} from '../../../api/gateway/candidatoTypes';
import {navigate, navigationRef} from '../../../core/navigation/navigate';

/** The steps of the application with their parameters. */
export interface EtapasDaInscricao {
  CaptacaoInscricaoFormularioMeusDadosScreen: undefined;
  CaptacaoInscricaoFormularioCursoScreen: undefined;
  CaptacaoInscricaoCadastroCandidatoScreen: undefined;
  CaptacaoInscricaoConcluidaSucessoScreen: {data: CandidatoCaptacao; dsFormaIngressoSelecionada: string};
  CaptacaoInscricaoDetalheCursoScreen: object | undefined;
  CaptacaoInscricaoPaginaInicialScreen: undefined;
  CaptacaoInscricaoResultadoPesquisaScreen: object | undefined;
  CaptacaoInscricaoFiltrosScreen: object | undefined;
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
