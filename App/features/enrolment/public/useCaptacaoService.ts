/*
 * Gathers the requests for enrolment and the entrance exam from three API clients under one set of
 * names. Some go straight to a client, while others fetch a token first. The document upload
 * builds its own request and throws on failure, so its callers must catch instead of looking at
 * `ok`.
 */
import {candidatoCentralApi} from '@/api/candidato/CandidatoCentralApi';
import {autenticarTokenAberto} from '@/api/gateway/autenticarTokenAberto';
import {GOOGLE_ID} from '@/api/gateway/candidato';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {once} from '@/api/once';
import type {Codigo} from '@/api/types';
import {vestibularDiagnosticoApi} from '@/api/vestibular/VestibularDiagnosticoApi';
import {path} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

export const REGIAO_PADRAO = 2;
/** A slow upload may pause for longer than the usual 100 seconds. */
const PAUSA_MAXIMA_MS = 5 * 60_000;

/** Unlike the other requests it rejects after a failure. */
async function enviarDocumentos(body: FormData) {
  const resposta = await sendRequest({
    method: 'POST',
    baseURL: EnvironmentConfig.baseSistemasEadURL,
    address: path`/portal/api/index.php`,
    body,
    timeout: PAUSA_MAXIMA_MS,
  });
  // The whole response travels along as `cause`, so whoever catches the error can still read the
  // status.
  if (!resposta.ok) throw new Error(resposta.problem, {cause: resposta});
  return resposta;
}

export function criarCaptacaoService() {
  const gateway = gatewayApi();
  const candidato = candidatoCentralApi();
  const vestibular = vestibularDiagnosticoApi();
  /** Without a token the request is sent all the same, because its answer tells what is wrong. */
  const comToken =
    <A extends unknown[], R>(pedir: (...args: A) => Promise<R>) =>
    async (...args: A): Promise<R> => {
      // The result isn't looked at: if the token request is answered with 500, the operation still
      // goes out with the stored token.
      await autenticarTokenAberto();
      return pedir(...args);
    };

  // Several client functions are handed over as bare references, so one that relied on `this`
  // would find the wrong object.
  return {
    buscarInscricoes: (cdCpf: string) => gateway.postListaConcursoLyceum({cdCpf}),
    cancelarInscricao: gateway.deleteInscricao,
    enviarDocumentos,
    // `??` puts 2 in place of null and undefined only; a region of 0 would be passed on.
    buscarFormasPagamento: (cdCurso: Codigo, cdConcurso: Codigo, regiao?: Codigo | null) =>
      candidato.getFormasPagamento(cdCurso, cdConcurso, regiao ?? REGIAO_PADRAO),
    gerarToken: comToken(() => gateway.postGerarToken({cdGoogleId: GOOGLE_ID})),
    putGerarBoleto: comToken(gateway.putFormaPagamentoCandidato),
    buscarCampanhasAtivas: comToken(gateway.getCampanhasAtivas),
    buscarDadosTroteDoBem: candidato.getDadosCampanhaTroteDoBem,
    listarQuestoesVestibular: vestibular.getListaQuestoes,
    listarAlternativasVestibular: vestibular.getAlternativas,
    responderQuestao: vestibular.postResposta,
    listarResultadoVestibular: vestibular.getResultado,
    criarQuestionario: vestibular.criarQuestionario,
    removerProvaAnterior: vestibular.removerProvaAnterior,
  };
}

/**
 * The factory also works outside a React component, and the tests call it directly to get a
 * service of their own.
 */
export const useCaptacaoService = once(criarCaptacaoService);
