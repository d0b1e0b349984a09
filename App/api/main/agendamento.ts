import {asList, asRecord, asReply} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo, Recusa} from '../types';
import type {
  AgendamentoAvaliacaoDigital,
  AgendamentoCancelado,
  AgendamentoSimuladoEnade,
  DuvidaFrequente,
  HorarioAvaliacao,
  InsercaoAgendamentoAvaliacao,
  PoloAvaliacao,
  ServicoProvaSubstitutiva,
  SolicitacaoProvaSub,
} from './agendamentoTypes';

const agendamento = raw(ApiPrefixes.agendamentoBaseApi);

interface Tentativa {
  idQuestionarioAluno: Codigo;
}

export const agendamentoEndpoints = (api: ApiClient) => ({
  getAgendamentosAvaliacaoAtivas: () =>
    api.get(path`${agendamento}/avaliacao-ativa/busca-lista-ativa`).then(asList<AgendamentoAvaliacaoDigital>),
  getAgendamentosAvaliacaoEncerradas: () =>
    api
      .get(path`${agendamento}/avaliacao-encerrada/busca-lista-encerrada`)
      .then(asList<AgendamentoAvaliacaoDigital>),
  getHistoricoAgendamento: () =>
    api
      .get(path`${agendamento}/avaliacao-cancelada/busca-lista-cancelada`)
      .then(asList<AgendamentoCancelado>),
  getAgendamentoPolos: (idQuestionario: Codigo) =>
    api.get(path`${agendamento}/avaliacao-polo/busca-polo/${idQuestionario}`).then(asList<PoloAvaliacao>),
  getHorariosDisponiveisAgendamentoPolo: (idPolo: Codigo, idQuestionario: Codigo) =>
    api
      .get(
        path`${agendamento}/questionario-aluno/oferta-horario/questionario/${idQuestionario}/polo/${idPolo}`,
      )
      .then(asList<HorarioAvaliacao>),
  getFaq: () => api.get(path`${agendamento}/faq/ativo`).then(asList<DuvidaFrequente>),

  postAgendamento: (insercao: InsercaoAgendamentoAvaliacao) =>
    api.post(path`${agendamento}/questionario-aluno/inserir`, insercao).then(asReply<Recusa>),
  cancelarAgendamento: (tentativa: Tentativa) =>
    api.post(path`${agendamento}/questionario-aluno/cancelar`, tentativa).then(asReply<Recusa>),
  /** Without `idServico` in the answer the request has failed. */
  gerarServicoProvaSub: (solicitacao: SolicitacaoProvaSub) =>
    api
      .post(path`${agendamento}/prova-substitutiva/gerar-servico`, solicitacao)
      .then(asRecord<ServicoProvaSubstitutiva>),

  getAgendamentosAvaliacaoEnadeAtivas: () =>
    api.get(path`${agendamento}/simulado-enade/busca-lista-ativa`).then(asList<AgendamentoSimuladoEnade>),
  getAgendamentosAvaliacaoEncerradasEnade: () =>
    api.get(path`${agendamento}/simulado-enade/busca-lista-encerrada`).then(asList<AgendamentoSimuladoEnade>),
  agendarSimuladoEnade: (idQuestionario: Codigo) =>
    api
      .post(path`${agendamento}/simulado-enade/questionario/${idQuestionario}`)
      .then(asRecord<Partial<Tentativa>>),
  updateHorarioFinalSimuladoEnade: (tentativa: Tentativa) =>
    api.post(path`${agendamento}/simulado-enade/horario-final`, tentativa, WAITED_FOR),
});
