import type {CandidatoCaptacao, InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce} from '@/core/http/sendOnce';
import {isPage} from '@/core/http/sendRequest';
import type {ApiResponse} from '@/core/http/types';
import {keptForStudent} from '@/core/session/keptForStudent';
import {md5} from '@/core/texts/md5';
import {isText} from '@/core/texts/values';

const UM_DIA = 24 * 60 * 60 * 1000;
const tentativas = keptForStudent<{tokens: string[]}>('inscricoesTentadas', UM_DIA);

function motivoDe(resposta: ApiResponse | undefined): string | undefined {
  const {dsErro} = (resposta?.data ?? {}) as CandidatoCaptacao;
  return isText(dsErro) ? dsErro : undefined;
}

interface Pedido {
  /**
   * The applicant's CPF and the course with its study centre. Together they identify the application, because no user
   * is signed in.
   */
  cpf: string;
  oferta: string;
  cdToken: string;
  enviar: () => Promise<ApiResponse<CandidatoCaptacao>>;
  listar: () => Promise<ApiResponse<InscricaoCaptacao[]>>;
}

/**
 * Sends an application and never makes it twice, even if the server's answer is lost.
 *
 * 1. Each attempt has a tracking token (`cdToken`), and an applicant who starts again gets a new one. The phone
 *    stores all tokens under which this application was sent.
 * 2. If the answer is lost, the application is looked for in the server's list by these tokens.
 * 3. The tokens are deleted as soon as the application is known to have arrived.
 *
 * Gives the applicant's record, or the reason for a refusal. Gives undefined if the outcome is unknown. `sendOnce`
 * has then told the applicant so.
 */
export async function enviarInscricao({
  cpf,
  oferta,
  cdToken,
  enviar,
  listar,
}: Pedido): Promise<{candidato: CandidatoCaptacao} | {motivo?: string} | undefined> {
  const chave = md5(`inscricao ${cpf} ${oferta}`);
  const guardadas = await tentativas();
  const tokens = [...(guardadas.read(chave)?.tokens ?? []), cdToken];
  await guardadas.keep(chave, {tokens});

  const desfecho = await sendOnce<CandidatoCaptacao, InscricaoCaptacao>({
    key: chave,
    send: enviar,
    // Some refusals arrive with status 200. Such an answer has a reason (`dsErro`) and no applicant.
    isAccepted: ({ok, data}) => ok && Boolean(data?.cdCandidato),
    isRefused: resposta => motivoDe(resposta) !== undefined || (!resposta.ok && isDecided(resposta)),
    recordsBefore: [],
    idOf: inscricao => inscricao.cdToken,
    findRecords: async () => {
      const {ok, status, data} = await listar();
      if (status === 404 && !isPage(data)) return [];
      return ok ? data?.filter(inscricao => tokens.includes(String(inscricao.cdToken))) : undefined;
    },
  });
  if (desfecho.end === 'incerto') return undefined;
  if (desfecho.end === 'falhou') return {motivo: motivoDe(desfecho.answer)};
  await guardadas.forget(chave);
  return {candidato: desfecho.answer?.data ?? desfecho.record ?? {}};
}
