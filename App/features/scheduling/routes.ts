import type {AnyParams} from '../../core/navigation/routeTypes';
import type {RouteRows} from '../../navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmbientacaoPresencialScreen: AnyParams;
      SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: AnyParams;
      AgendamentoAvaliacaoDigitalScreen: AnyParams;
      IntroAgendamentoAvaliacaoDigitalScreen: AnyParams;
      FormularioAgendamentoAulasPraticasScreen: AnyParams;
    }
  }
}

export const schedulingRoutes = {
  AmbientacaoPresencialScreen: {bar: 'standard'},
  SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: {bar: 'standard'},
  AgendamentoAvaliacaoDigitalScreen: {bar: 'standard'},
  IntroAgendamentoAvaliacaoDigitalScreen: {bar: 'standard'},
  FormularioAgendamentoAulasPraticasScreen: {bar: 'standard'},
} satisfies RouteRows;
