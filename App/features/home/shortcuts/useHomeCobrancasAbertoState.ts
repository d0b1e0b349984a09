import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';

/** The student's charges that are still to be paid in time. */
export function useHomeCobrancasAbertoState() {
  const {data, flFalhou} = useLoad(useMainApi().getCobrancasEmAberto);
  const cobrancas = (!flFalhou && data) || [];
  return {cobrancasAbertas: cobrancas.filter(({expiraEm}) => (expiraEm ?? -1) >= 0)};
}
