import {CandidatoCentralApi} from '../../api/candidato/CandidatoCentralApi';
import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {once} from '../../api/once';
import {atMost} from '../../core/hooks/atMost';
import {operations} from '../../core/hooks/operations';
import {lookTwice} from '../../core/http/lookTwice';
import {pagamentoNoAparelho, querPagar} from '../finance/public/pagamentoNoAparelho';
import {lerMensalidade} from './timeline/lerSituacao';

const api = once(() => CandidatoCentralApi.create());

/** How long a press waits to hear of an earlier payment. */
const ESPERA_MS = 5000;
/** A payment that the university's record doesn't have by then was never made. */
const ATE_CONSTAR_MS = 5 * 60 * 1000;

/** The phone's memory of how the first fee of an application is being paid. */
export function primeiraMensalidade({cdCandidato, cdConcurso}: InscricaoCaptacao) {
  const titulo = {boleto: `inscricao ${cdCandidato}`};
  const conferencia = `conferir ${titulo.boleto}`;

  /** After a page that tells nothing of a payment: forgets it once the university surely has none. */
  const conferir = (esquecer: () => Promise<void>): Promise<void> =>
    operations.inTurn(conferencia, async () => {
      let flPaga: boolean | undefined;
      await lookTwice(async () => {
        const {ok, data} = await api().getDadosMensalidade(cdCandidato, cdConcurso ?? '');
        flPaga = ok ? lerMensalidade(data).flPrimeiraMensalidadePaga : undefined;
        return flPaga;
      });
      if (flPaga === false) await esquecer();
    });

  /** Also those over whose page the app has ended: nothing was told of them. */
  async function conferirAnteriores(): Promise<void> {
    await operations.ended(conferencia);
    const pagamento = await pagamentoNoAparelho(titulo);
    const isAntigo = () => pagamento.isAnotadoHa(ATE_CONSTAR_MS);
    if (!isAntigo()) return;
    await conferir(async () => {
      // Another page may have been opened meanwhile.
      if (isAntigo()) await pagamento.esquecerTodos();
    });
  }

  return {
    /** Asks only while there may be another payment, and not once the applicant has left (`isOnTop`). */
    async querPagar(isOnTop: () => boolean): Promise<boolean> {
      await atMost(ESPERA_MS, conferirAnteriores());
      return isOnTop() && querPagar(titulo);
    },
    iniciar: async () => (await pagamentoNoAparelho(titulo)).iniciar(),
    conferir,
  };
}
