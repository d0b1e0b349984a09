import {candidatoCentralApi} from '@/api/candidato/CandidatoCentralApi';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {atMost} from '@/core/basics/atMost';
import {operations} from '@/core/hooks/operations';
import {lookTwice} from '@/core/http/lookTwice';
import {pagamentoNoAparelho, querPagar} from '@/features/finance/public/pagamentoNoAparelho';
import {lerMensalidade} from './timeline/lerSituacao';

/** The longest time, in milliseconds, that the app checks earlier payments before it lets the applicant pay. */
const ESPERA_MS = 5000;
/**
 * A payment appears in the university's record at most this many milliseconds after it was made. A payment that began
 * longer ago and isn't in the record was never made.
 */
const ATE_CONSTAR_MS = 5 * 60 * 1000;

/**
 * Remembers on the phone that the first monthly fee of an application is being paid, so that the applicant doesn't
 * pay it twice by mistake.
 */
export function primeiraMensalidade({cdCandidato, cdConcurso}: InscricaoCaptacao) {
  const titulo = {boleto: `inscricao ${cdCandidato}`};
  const conferencia = `conferir ${titulo.boleto}`;

  /**
   * Checks a payment after its page was closed, because the page doesn't tell whether the applicant has paid. If the
   * university has no payment, `esquecer` is called, which deletes the phone's note of the payment.
   */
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

  /**
   * The phone notes each payment that the applicant begins. For payments that began more than five minutes ago, this
   * function asks the university whether they have arrived. If none has, it deletes their notes. Normally `conferir`
   * does this when the payment page is closed, but the app may have ended before that.
   */
  async function conferirAnteriores(): Promise<void> {
    await operations.ended(conferencia);
    const pagamento = await pagamentoNoAparelho(titulo);
    const isAntigo = () => pagamento.isAnotadoHa(ATE_CONSTAR_MS);
    if (!isAntigo()) return;
    await conferir(async () => {
      // Keeps the notes if the applicant has opened another payment page during the check.
      if (isAntigo()) await pagamento.esquecerTodos();
    });
  }

  return {
    /**
     * Call this before the applicant pays, and open the payment only if it gives true. If the phone has noted an
     * earlier payment, the applicant is asked whether to pay again. It gives false if the applicant has left the
     * screen meanwhile, which `isOnTop` tells.
     */
    async querPagar(isOnTop: () => boolean): Promise<boolean> {
      await atMost(ESPERA_MS, conferirAnteriores());
      return isOnTop() && querPagar(titulo);
    },
    iniciar: async () => (await pagamentoNoAparelho(titulo)).iniciar(),
    conferir,
  };
}
