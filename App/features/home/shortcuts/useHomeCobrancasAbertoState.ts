/*
 * Loads the open fees and reloads them after a save.
 */
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';

/** Overdue fees are left out. */
export function useHomeCobrancasAbertoState() {
  const carga = useLoad(mainApi().getCobrancasEmAberto);
  useReloadAfterSave(carga);
  const {data, hasFailed} = carga;
  const cobrancas = (!hasFailed && data) || [];
  // A missing `expiraEm` counts as -1 and is dropped; 0 stays.
  return {cobrancasAbertas: cobrancas.filter(({expiraEm}) => (expiraEm ?? -1) >= 0)};
}
