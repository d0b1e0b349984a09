import {CandidatoCentralApi} from '../../api/candidato/CandidatoCentralApi';
import type {InscricaoCaptacao} from '../../api/gateway/candidatoTypes';
import {once} from '../../api/once';
import {lookTwice} from '../../core/http/lookTwice';
import {pagamentoNoAparelho, querPagar} from '../finance/public/pagamentoNoAparelho';
import {lerMensalidade} from './timeline/lerSituacao';

const api = once(() => CandidatoCentralApi.create());

/** The phone's memory of how the first fee of an application is being paid. */
export function primeiraMensalidade({cdCandidato, cdConcurso}: InscricaoCaptacao) {
  const titulo = {boleto: `inscricao ${cdCandidato}`};
  return {
    querPagar: () => querPagar(titulo),
    iniciar: async () => (await pagamentoNoAparelho(titulo)).iniciar(),
    /** After a page that tells nothing of a payment: forgets it once the university surely has none. */
    async conferir(esquecer: () => Promise<void>): Promise<void> {
      let flPaga: boolean | undefined;
      await lookTwice(async () => {
        const {ok, data} = await api().getDadosMensalidade(cdCandidato, cdConcurso ?? '');
        flPaga = ok ? lerMensalidade(data).flPrimeiraMensalidadePaga : undefined;
        return flPaga;
      });
      if (flPaga === false) await esquecer();
    },
  };
}
