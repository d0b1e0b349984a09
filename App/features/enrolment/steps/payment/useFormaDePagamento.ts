/*
 * Loads the ways to pay for an enrolment and reduces them to the one that the payment step offers.
 */
import type {FormaDePagamento} from '@/api/candidato/candidatoCentralTypes';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {type Load, useLoad} from '@/core/hooks/useLoad';
import {useCaptacaoService} from '../../public/useCaptacaoService';
import {escolherForma} from './escolherForma';

export function useFormaDePagamento({
  cdCurso,
  cdConcurso,
  idRegiaoComercial,
}: InscricaoCaptacao): Load<FormaDePagamento | undefined> {
  const {buscarFormasPagamento} = useCaptacaoService();
  return useLoad(async () => {
    const resposta = await buscarFormasPagamento(cdCurso ?? '', cdConcurso ?? '', idRegiaoComercial);
    // A failed answer is passed on unchanged, so the load counts as failed. A successful one
    // without data becomes an empty list, which yields undefined.
    return resposta.ok ? {ok: true, data: escolherForma(resposta.data ?? {})} : resposta;
  });
}
