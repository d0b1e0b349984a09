/*
 * Loads the student's voucher for the institutional evaluation, reloading under a new key when the
 * subject's short name changes.
 */
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {TipoVoucherCpa, useDisciplinaService} from '../public/useDisciplinaService';

export function useVoucherInstitucional(cdShortname: string | undefined) {
  const {cdUsuario} = useGlobalContextService();
  const {buscarCpaVouchersDisciplina} = useDisciplinaService();
  // Reports `ok: true` in every case where the lookup returns, so a missing id or a failed request
  // ends like a missing voucher.
  const {data, flFetching} = useLoad(
    async () => ({
      ok: true,
      data:
        cdShortname && cdUsuario
          ? await buscarCpaVouchersDisciplina(cdShortname, cdUsuario, TipoVoucherCpa.AVALIACAO_INSTITUCIONAL)
          : undefined,
    }),
    {key: cdShortname},
  );
  // Undefined means still loading, and an empty string means finished without a voucher.
  return flFetching ? undefined : (data ?? '');
}
