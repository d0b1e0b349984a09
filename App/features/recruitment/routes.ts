/*
 * Registers the whole recruitment flow as a single root route, loaded lazily, and declares its
 * parameters to React Navigation; `screen` selects the step inside.
 */
import {lazyScreen} from '@/navigation/lazyScreen';
import type {RouteRows} from '@/navigation/RouteRow';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      CaptacaoInscricaoWrapperScreen: {screen?: string; params?: object} | undefined;
    }
  }
}

export const recruitmentRoutes = {
  CaptacaoInscricaoWrapperScreen: {
    screen: lazyScreen(() => import('./flow/CaptacaoInscricaoWrapperScreen')),
    bar: 'none',
  },
} satisfies RouteRows;
