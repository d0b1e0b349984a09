import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';

/** The student's charges that are still to be paid in time. */
export function useHomeCobrancasAbertoState() {
  const carga = useLoad(useMainApi().getCobrancasEmAberto);
  useReloadAfterSave(carga);
  const {data, flFalhou} = carga;
  const cobrancas = (!flFalhou && data) || [];
  return {cobrancasAbertas: cobrancas.filter(({expiraEm}) => (expiraEm ?? -1) >= 0)};
}
