/*
 * Requests the payment page of the enrolment for the chosen way to pay, as a form post to the
 * portal. The caller gets the page as text: for a boleto it reads a code out of it, for a card it
 * shows the page.
 */
import type {FormaDePagamento} from '@/api/candidato/candidatoCentralTypes';
import type {InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {formBody} from '@/core/http/formBody';
import {path} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {REGIAO_PADRAO} from '../../public/useCaptacaoService';

export async function buscarPaginaDePagamento(
  {cdCandidato, cdConcurso, cdCurso, idRegiaoComercial}: InscricaoCaptacao,
  {idFormaPgto}: FormaDePagamento,
  formaPagamento: 'BOLETO' | 'CARTAO',
): Promise<string | undefined> {
  // Missing contest, course and payment ids are sent as empty fields, and a missing region is
  // replaced by `REGIAO_PADRAO`.
  const {ok, data} = await sendRequest({
    method: 'POST',
    baseURL: EnvironmentConfig.baseSistemasEadURL,
    address: path`/portal/boleto/boleto.php`,
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    body: formBody({
      candidato: cdCandidato,
      concurso: cdConcurso ?? '',
      curso: cdCurso ?? '',
      regiao: idRegiaoComercial ?? REGIAO_PADRAO,
      cpfBoleto: '',
      tipoPagamento: 2,
      formaPagamento,
      captacao: 1,
      // The page expects this spelling.
      idFormaPagto: idFormaPgto ?? '',
    }),
    responseType: 'page',
  });
  // An unsuccessful answer and one that isn't text both become undefined, so callers have a single
  // failure case to handle.
  return ok && typeof data === 'string' ? data : undefined;
}
