import type {CandidatoCaptacao, InscricaoCaptacao} from '@/api/gateway/candidatoTypes';
import {isDecided} from '@/core/http/isDecided';
import {sendOnce} from '@/core/http/sendOnce';
import {isPage} from '@/core/http/sendRequest';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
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
  /** Nobody is signed in, so the CPF and `oferta` (course and study centre) identify the application. */
  cpf: string;
  oferta: string;
  cdToken: string;
  enviar: () => Promise<ApiResponse<CandidatoCaptacao>>;
  listar: () => Promise<ApiResponse<InscricaoCaptacao[]>>;
}

/** An applicant who starts again gets a new `cdToken`, so the application is looked for under all of them. */
export async function enviarInscricao({
  cpf,
  oferta,
  cdToken,
  enviar,
  listar,
}: Pedido): Promise<{candidato: CandidatoCaptacao} | {motivo?: string} | undefined> {
  const chave = md5(`inscricao ${cpf} ${oferta}`);
  const isCurrent = captureSession();
  const guardadas = await tentativas();
  const tokens = [...(guardadas.read(chave)?.tokens ?? []), cdToken];
  await guardadas.keep(chave, {tokens});

  const desfecho = await sendOnce<CandidatoCaptacao, InscricaoCaptacao>({
    key: chave,
    send: enviar,
    // Some refusals arrive with status 200. They have a reason and no applicant.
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
  if (isCurrent()) await guardadas.forget(chave);
  return {candidato: desfecho.answer?.data ?? desfecho.record ?? {}};
}
