import {asList, asRecord, asReply} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {CallConfig} from '@/core/http/types';
import type {Codigo} from '../types';
import type {
  AulaDada,
  ConsultaAulaDada,
  DisciplinaMomentosAbertos,
  EnvioFrequenciaEstagio,
  EvolucaoEstagio,
  FrequenciaEstagio,
  RegistroFrequenciaAluno,
  RespostaFrequencia,
} from './frequenciaTypes';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import type {GatewayClient} from './GatewayBaseApi';

const professor = raw(GatewayApiPrefixes.appProfessorApi);

/** Not the student's session token. */
type Token = string | null | undefined;

const comToken = (token: Token): CallConfig => ({
  ...WAITED_FOR,
  headers: token ? {Authorization: `Bearer ${token}`} : undefined,
});

/** The methods for internships ignore their token, because their `api` adds one itself. */
export const frequenciaEndpoints = (api: GatewayClient) => ({
  postProfessorAuth: (conta: {username: string; password: string}) =>
    api.post(path`${professor}/auth`, conta, WAITED_FOR).then(asRecord<{token?: string}>),

  getDisciplinasMatriculadas: (cdUsuario: string, token?: Token) =>
    api
      .get(path`${professor}/discipline/momentsOpen/${cdUsuario}`, undefined, comToken(token))
      .then(asList<DisciplinaMomentosAbertos>),
  getProfessorAulaDada: (
    {ano, disciplina, turma, semestre, dataAula, aluno}: ConsultaAulaDada,
    token?: Token,
  ) =>
    api
      .get(
        path`${professor}/aula/aulaDada?ano=${ano}&disciplina=${disciplina}&turma=${turma}&semestre=${semestre}&dataAula=${dataAula}&aluno=${aluno}`,
        undefined,
        comToken(token),
      )
      .then(asRecord<AulaDada>),
  postRegistraFrequenciaAluno: (registro: RegistroFrequenciaAluno, token?: Token) =>
    api
      .post(path`${professor}/aula/frequency/student`, registro, comToken(token))
      .then(asReply<RespostaFrequencia>),

  /** Without `dtFrequencia` ("dd/MM/yyyy") it lists all days of the contract. */
  getFrequenciaDoAluno: (_: Token, cdRa: string, nrContrato: Codigo, dtFrequencia?: string) =>
    api
      .get(path`${professor}/internship/student/get-frequency`, {
        cdRa,
        nrContrato,
        dtFrequencia,
      })
      .then(asList<FrequenciaEstagio>),
  postFrequenciaEstagio: (_: Token, frequencia: EnvioFrequenciaEstagio) =>
    api
      .post(path`${professor}/internship/student/send-frequency`, frequencia)
      .then(asReply<RespostaFrequencia>),
  getEvolucaoEstagio: (_: Token, cdRa: string, nrContrato: Codigo) =>
    api
      .get(path`${professor}/internship/student/details-internship`, {cdRa, nrContrato})
      .then(asRecord<EvolucaoEstagio>),
  postFinalizarEstagio: (_: Token, frequencia: EnvioFrequenciaEstagio) =>
    api
      .post(path`${professor}/internship/student/close-frequency`, frequencia)
      .then(asReply<RespostaFrequencia>),
});
