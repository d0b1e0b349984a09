import type {AnyParams} from '../../core/navigation/routeTypes';
import {lazyScreen} from '../../navigation/lazyScreen';
import type {RouteRows} from '../../navigation/RouteRow';
import type {ParametrosDoFormulario} from './classes/useFormularioAgendamentoAulasPraticasState';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmbientacaoPresencialScreen: AnyParams;
      SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: AnyParams;
      AgendamentoAvaliacaoDigitalScreen: AnyParams;
      IntroAgendamentoAvaliacaoDigitalScreen: AnyParams;
      FormularioAgendamentoAulasPraticasScreen: ParametrosDoFormulario;
    }
  }
}

export const schedulingRoutes = {
  AmbientacaoPresencialScreen: {bar: 'standard'},
  SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: {bar: 'standard'},
  AgendamentoAvaliacaoDigitalScreen: {bar: 'standard'},
  IntroAgendamentoAvaliacaoDigitalScreen: {bar: 'standard'},
  FormularioAgendamentoAulasPraticasScreen: {
    screen: lazyScreen(() => import('./classes/FormularioAgendamentoAulasPraticasScreen')),
    bar: 'standard',
    registro: ({item}) => item.id ?? item.idOfertaAgendamento,
  },
} satisfies RouteRows;
