import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {TipoVoucherCpa, useDisciplinaService} from '../public/useDisciplinaService';

/** The voucher of the institutional evaluation: empty where there is none, nothing while it is on its way. */
export function useVoucherInstitucional(cdShortname: string | undefined) {
  const {cdUsuario} = useGlobalContextService();
  const {buscarCpaVouchersDisciplina} = useDisciplinaService();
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
  return flFetching ? undefined : (data ?? '');
}
