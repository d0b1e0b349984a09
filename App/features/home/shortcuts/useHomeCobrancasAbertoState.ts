import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';

/** Gives the fees that the student still has to pay, without those that are overdue. */
export function useHomeCobrancasAbertoState() {
  const carga = useLoad(mainApi().getCobrancasEmAberto);
  useReloadAfterSave(carga);
  const {data, hasFailed} = carga;
  const cobrancas = (!hasFailed && data) || [];
  return {cobrancasAbertas: cobrancas.filter(({expiraEm}) => (expiraEm ?? -1) >= 0)};
}
