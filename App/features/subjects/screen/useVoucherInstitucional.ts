import {useEffect, useState} from 'react';

import {useLoad} from '../../../core/hooks/useLoad';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {TipoVoucherCpa, useDisciplinaService} from '../public/useDisciplinaService';

// A hanging evaluation service must not keep the student out of the subject.
const ESPERA_MAXIMA = 2000;

/** The voucher of the institutional evaluation. `flEsperar`: the page waits a moment for it, not longer. */
export function useVoucherInstitucional(cdShortname: string | undefined) {
  const {cdUsuario} = useGlobalContextService();
  const {buscarCpaVouchersDisciplina} = useDisciplinaService();
  const [flEsperou, setFlEsperou] = useState(false);

  const {data: cpaVoucher, flFetching} = useLoad(
    async () => ({
      ok: true,
      data:
        cdShortname && cdUsuario
          ? await buscarCpaVouchersDisciplina(cdShortname, cdUsuario, TipoVoucherCpa.AVALIACAO_INSTITUCIONAL)
          : undefined,
    }),
    {key: cdShortname},
  );

  useEffect(() => {
    const timer = setTimeout(() => setFlEsperou(true), ESPERA_MAXIMA);
    return () => clearTimeout(timer);
  }, []);

  return {cpaVoucher, flEsperar: flFetching && !flEsperou};
}
