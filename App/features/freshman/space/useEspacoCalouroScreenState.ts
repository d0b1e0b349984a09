import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {useAcessoAoEspacoCalouro} from './espacoCalouroLog';

/** What the student has done on the page before: `interacoes.data`, nothing until it has come. */
export function useEspacoCalouroScreenState(origem?: string) {
  useAcessoAoEspacoCalouro(origem);
  const {buscarInteracoesEspacoCalouro} = useMainApi();
  return {interacoes: useLoad(buscarInteracoesEspacoCalouro)};
}
