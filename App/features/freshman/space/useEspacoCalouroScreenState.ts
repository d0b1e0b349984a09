import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useAcessoAoEspacoCalouro} from './espacoCalouroLog';

/**
 * Loads what the student has done on this page before, such as the videos watched. `interacoes.data` is undefined
 * until it has loaded.
 */
export function useEspacoCalouroScreenState(origem?: string) {
  useAcessoAoEspacoCalouro(origem);
  const {buscarInteracoesEspacoCalouro} = mainApi();
  return {interacoes: useLoad(buscarInteracoesEspacoCalouro)};
}
