import {BaseApi} from '@/core/http/BaseApi';
import {asList, asRecord, unlessRefused} from '@/core/http/bodies';
import {path} from '@/core/http/path';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {once} from '../once';
import type {Codigo} from '../types';

export interface QuestaoVestibular {
  idQuestao: Codigo;
  /** HTML. */
  dsQuestao?: string | null;
}

export interface AlternativaVestibular {
  idAlternativa: Codigo;
  /** HTML. */
  dsAlternativa?: string | null;
}

interface RespostaVestibular {
  idQuestao: Codigo;
  idAlternativa: Codigo;
}

export interface ResultadoVestibular {
  /** 1 if the applicant has passed. */
  flAprovado?: Codigo | null;
}

function create() {
  const {baseIntegrationURL, tokenIntegration} = EnvironmentConfig;
  const api = BaseApi(baseIntegrationURL, 'Bearer', '', false, tokenIntegration);
  return {
    criarQuestionario: (tentativa: {candidato: Codigo; concurso: Codigo}) =>
      api.post(path`/vestibular-diagnostico`, tentativa),
    removerProvaAnterior: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      api.delete(path`/vestibular-diagnostico/${cdCandidato}/${cdConcurso}`),
    getListaQuestoes: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      api
        .get(path`/vestibular-diagnostico/questoes/${cdCandidato}/${cdConcurso}`)
        .then(asList<QuestaoVestibular>),
    getAlternativas: (idQuestao: Codigo) =>
      api.get(path`/vestibular-diagnostico/alternativas/${idQuestao}`).then(asList<AlternativaVestibular>),
    postResposta: (cdCandidato: Codigo, cdConcurso: Codigo, resposta: RespostaVestibular) =>
      api
        .post(path`/vestibular-diagnostico/resposta/${cdCandidato}/${cdConcurso}`, resposta)
        .then(unlessRefused),
    getResultado: (cdCandidato: Codigo, cdConcurso: Codigo) =>
      api
        .get(path`/vestibular-diagnostico/resultado/${cdCandidato}/${cdConcurso}`)
        .then(asRecord<ResultadoVestibular>),
  };
}

export type VestibularDiagnosticoApiClient = ReturnType<typeof create>;

export const vestibularDiagnosticoApi = once(create);
