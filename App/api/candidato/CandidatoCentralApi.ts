/*
 * Reads an applicant's data from the central back end: exam, credit for earlier studies, proofs,
 * ways to pay and first fee. The methods build an address and hand it to a shared `get`, which
 * sends it and passes the answer through `asLinhas`. Callers therefore get either numbered rows
 * with their count or an answer that isn't `ok`.
 */
import {apiClient} from '@/core/http/apiClient';
import {asRecord, unexpected} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {type Address, path, raw} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import type {ApiResponse} from '@/core/http/types';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {isNotNullOrEmpty} from '@/core/texts/values';
import {once} from '../once';
import type {Codigo} from '../types';
import type {
  AproveitamentoDoCandidato,
  ComprovanteDoCandidato,
  FormaDePagamento,
  Linhas,
  VestibularDoCandidato,
} from './candidatoCentralTypes';

/**
 * `raw` lets this prefix keep its slashes when the `path` templates below insert it.
 */
const candidato = raw('/v1/ead/central/candidato');
/**
 * These take the place of a request's own headers, since they come after `...request` in `create`.
 */
const headers = {'Cache-Control': 'no-cache', Connection: 'keep-alive', Accept: '*/*'};

/** An answer without rows and `numRows` fails, so that a paid fee doesn't count as unpaid. */
function asLinhas<Linha>(answer: ApiResponse): ApiResponse<Linhas<Linha>> {
  // `{numRows: 0}` passes, as an empty result; `{0: {}}` passes without its count; `{message:
  // '...'}` has neither and becomes a failure. An answer that has failed already goes back as it
  // is.
  const linhas = asRecord<Linhas<Linha>>(answer);
  if (!linhas.ok || linhas.data?.['0'] || isNotNullOrEmpty(linhas.data?.numRows)) return linhas;
  return unexpected(linhas);
}

function create() {
  // The base URL is read anew for each request, not when the client is made.
  const api = apiClient(request =>
    sendRequest({...request, baseURL: EnvironmentConfig.baseApiDrovenalia, headers}),
  );
  // The second argument, for the query, stays undefined because the addresses carry their query
  // themselves.
  const get = <Linha>(address: Address) => api.get(address, undefined, WAITED_FOR).then(asLinhas<Linha>);
  return {
    getDadosVestibular: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      get<VestibularDoCandidato>(
        path`${candidato}/vestibular/?candidato=${cdCandidato}&concurso=${cdConcurso}`,
      ),
    getDadosAproveitamento: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      get<AproveitamentoDoCandidato>(
        path`${candidato}/aproveitamento/?candidato=${cdCandidato}&concurso=${cdConcurso}`,
      ),
    getFormasPagamento: (cdCurso: Codigo, cdConcurso: Codigo, regiao: Codigo) =>
      get<FormaDePagamento>(
        path`${candidato}/concursolyceum/formaspgto/?curso=${cdCurso}&concurso=${cdConcurso}&regiao=${regiao}`,
      ),
    getDadosSegurancaPublica: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      get<ComprovanteDoCandidato>(
        path`${candidato}/segurancapublica/?candidato=${cdCandidato}&concurso=${cdConcurso}`,
      ),
    /** The answer has a row only if the applicant has become a student. */
    getCandidatoVirouAluno: (cdCandidato: Codigo) =>
      get<{nrAluno?: Codigo | null}>(path`${candidato}/aluno/?cdCandidato=${cdCandidato}`),
    /** `numRows` is at least 1 if the first monthly fee is paid. */
    getDadosMensalidade: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      get<object>(path`${candidato}/boletopago/?candidato=${cdCandidato}&concurso=${cdConcurso}`),
    // The address puts `concurso` before `candidato`, while the parameters come the other way
    // round, as in the methods above.
    getDadosCampanhaTroteDoBem: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      get<ComprovanteDoCandidato>(
        path`${candidato}/trote-do-bem/?concurso=${cdConcurso}&candidato=${cdCandidato}`,
      ),
  };
}

export type CandidatoCentralApiClient = ReturnType<typeof create>;

/**
 * The client is made on demand, so importing this module reads no settings.
 */
export const candidatoCentralApi = once(create);
