import {candidatoCentralApi} from '@/api/candidato/CandidatoCentralApi';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {atMost} from '@/core/basics/atMost';
import {operations} from '@/core/hooks/operations';
import {lookTwice} from '@/core/http/lookTwice';
import {pagamentoNoAparelho, querPagar} from '@/features/finance/public/pagamentoNoAparelho';
import {lerMensalidade} from './timeline/lerSituacao';

const ESPERA_MS = 5000;
/** A payment that isn't in the university's record after this time was never made. */
const ATE_CONSTAR_MS = 5 * 60 * 1000;

/** Notes on the phone that a payment has begun, so that the applicant doesn't pay twice by mistake. */
export function primeiraMensalidade({cdCandidato, cdConcurso}: InscricaoCaptacao) {
  const titulo = {boleto: `inscricao ${cdCandidato}`};
  const conferencia = `conferir ${titulo.boleto}`;

  /** Asks the university, because the payment page doesn't tell whether the applicant has paid. */
  const conferir = (esquecer: () => Promise<void>): Promise<void> =>
    operations.inTurn(conferencia, async () => {
      let flPaga: boolean | undefined;
      await lookTwice(async () => {
        const {ok, data} = await candidatoCentralApi().getDadosMensalidade(cdCandidato, cdConcurso ?? '');
        flPaga = ok ? lerMensalidade(data).flPrimeiraMensalidadePaga : undefined;
        return flPaga;
      });
      if (flPaga === false) await esquecer();
    });

  /** The app may have ended before `conferir` could check an earlier payment. */
  async function conferirAnteriores(): Promise<void> {
    await operations.ended(conferencia);
    const pagamento = await pagamentoNoAparelho(titulo);
    const isAntigo = () => pagamento.isAnotadoHa(ATE_CONSTAR_MS);
    if (!isAntigo()) return;
    await conferir(async () => {
      // The applicant may have opened another payment page during the check.
      if (isAntigo()) await pagamento.esquecerTodos();
    });
  }

  return {
    /** If the phone has noted an earlier payment, the applicant is asked whether to pay again. */
    async querPagar(isOnTop: () => boolean): Promise<boolean> {
      await atMost(ESPERA_MS, conferirAnteriores());
      return isOnTop() && querPagar(titulo);
    },
    iniciar: async () => (await pagamentoNoAparelho(titulo)).iniciar(),
    conferir,
  };
}
