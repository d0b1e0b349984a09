/*
 * Declares the scheduling screens twice: their parameters for the type checker, and their rows for
 * the navigation. Both parts use the same screen names, so a screen that is added or renamed has
 * to change in both. Each screen is imported inside a function, so importing this module doesn't
 * load the screens.
 */
import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';
import type {ParametrosDoFormulario} from './classes/useFormularioAgendamentoAulasPraticasState';

/**
 * Merges into the global parameter list of React Navigation, which types the parameters by screen
 * name.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AmbientacaoPresencialScreen: undefined;
      SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: {agendamento: AgendamentoAvaliacaoDigital};
      /**
       * The list of exams opens with or without parameters, so readers have to expect undefined.
       */
      AgendamentoAvaliacaoDigitalScreen: {refreshListagem?: boolean} | undefined;
      IntroAgendamentoAvaliacaoDigitalScreen: undefined;
      FormularioAgendamentoAulasPraticasScreen: ParametrosDoFormulario;
    }
  }
}

export const schedulingRoutes = {
  AmbientacaoPresencialScreen: {
    screen: lazyScreen(() => import('./orientation/AmbientacaoPresencialScreen')),
    bar: 'standard',
  },
  SelecionarHorarioAgendamentoAvaliacaoDigitalScreen: {
    screen: lazyScreen(() => import('./exams/slots/SelecionarHorarioAgendamentoAvaliacaoDigitalScreen')),
    bar: 'standard',
    recordId: ({agendamento}) => agendamento.idQuestionario,
  },
  AgendamentoAvaliacaoDigitalScreen: {
    screen: lazyScreen(() => import('./exams/AgendamentoAvaliacaoDigitalScreen')),
    bar: 'standard',
  },
  IntroAgendamentoAvaliacaoDigitalScreen: {
    screen: lazyScreen(() => import('./exams/IntroAgendamentoAvaliacaoDigitalScreen')),
    bar: 'standard',
  },
  FormularioAgendamentoAulasPraticasScreen: {
    screen: lazyScreen(() => import('./classes/FormularioAgendamentoAulasPraticasScreen')),
    bar: 'standard',
    // Falls back to the id of the offer only if `id` is null or undefined; an id of 0 would be
    // kept.
    recordId: ({item}) => item.id ?? item.idOfertaAgendamento,
  },
} satisfies RouteRows;
