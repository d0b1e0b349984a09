/*
 * Logs the opening with its origin and starts the one load of interactions that the screen shares.
 */
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useAcessoAoEspacoCalouro} from './espacoCalouroLog';

export function useEspacoCalouroScreenState(origem?: string) {
  useAcessoAoEspacoCalouro(origem);
  const {buscarInteracoesEspacoCalouro} = mainApi();
  return {interacoes: useLoad(buscarInteracoesEspacoCalouro)};
}
