import {CandidatoCentralApi} from '../../../api/candidato/CandidatoCentralApi';
import {autenticarTokenAberto} from '../../../api/gateway/autenticarTokenAberto';
import {GOOGLE_ID} from '../../../api/gateway/candidato';
import {GatewayApi} from '../../../api/gateway/GatewayApi';
import {once} from '../../../api/once';
import type {Codigo} from '../../../api/types';
import {VestibularDiagnosticoApi} from '../../../api/vestibular/VestibularDiagnosticoApi';
import {path} from '../../../core/http/path';
import {sendRequest} from '../../../core/http/sendRequest';
import {EnvironmentConfig} from '../../../core/settings/EnvironmentConfig';

/** For an application that names no commercial region. */
export const REGIAO_PADRAO = 2;
/** As good as none: the HTTP layer ends a call without a time-out at once. */
const SEM_LIMITE = 2147483647;

/** Photos and documents of an application. Rejects unless the server accepts them; the cause is its answer. */
async function enviarDocumentos(body: FormData) {
  const resposta = await sendRequest({
    method: 'POST',
    baseURL: EnvironmentConfig.baseSistemasEadURL,
    address: path`/portal/api/index.php`,
    body,
    timeout: SEM_LIMITE,
  });
  if (!resposta.ok) throw new Error(resposta.problem, {cause: resposta});
  return resposta;
}

export function criarCaptacaoService() {
  const gateway = GatewayApi.create();
  const candidato = CandidatoCentralApi.create();
  const vestibular = VestibularDiagnosticoApi.create();
  /** The request goes out after a refused token too: its own answer tells what is wrong. */
  const comToken =
    <A extends unknown[], R>(pedir: (...args: A) => Promise<R>) =>
    async (...args: A): Promise<R> => {
      await autenticarTokenAberto();
      return pedir(...args);
    };

  return {
    buscarInscricoes: (cdCpf: string) => gateway.postListaConcursoLyceum({cdCpf}),
    cancelarInscricao: gateway.deleteInscricao,
    enviarDocumentos,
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

/** What an applicant's screens ask of the university. */
export const useCaptacaoService = once(criarCaptacaoService);
