import {path, raw} from '../../core/http/path';
import type {ApiClient} from '../../core/http/types';
import {ApiPrefixes} from '../../core/settings/ApiPrefixes';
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

/** The student's attempt, which is also the booking. */
interface Tentativa {
  idQuestionarioAluno: Codigo;
}

/** Exams at a study centre, and ENADE mock exams. */
export const agendamentoEndpoints = (api: ApiClient) => ({
  getAgendamentosAvaliacaoAtivas: () =>
    api.get<AgendamentoAvaliacaoDigital[]>(path`${agendamento}/avaliacao-ativa/busca-lista-ativa`),
  getAgendamentosAvaliacaoEncerradas: () =>
    api.get<AgendamentoAvaliacaoDigital[]>(path`${agendamento}/avaliacao-encerrada/busca-lista-encerrada`),
  /** The cancelled bookings. */
  getHistoricoAgendamento: () =>
    api.get<AgendamentoCancelado[]>(path`${agendamento}/avaliacao-cancelada/busca-lista-cancelada`),
  getAgendamentoPolos: (idQuestionario: Codigo) =>
    api.get<PoloAvaliacao[]>(path`${agendamento}/avaliacao-polo/busca-polo/${idQuestionario}`),
  getHorariosDisponiveisAgendamentoPolo: (idPolo: Codigo, idQuestionario: Codigo) =>
    api.get<HorarioAvaliacao[]>(
      path`${agendamento}/questionario-aluno/oferta-horario/questionario/${idQuestionario}/polo/${idPolo}`,
    ),
  getFaq: () => api.get<DuvidaFrequente[]>(path`${agendamento}/faq/ativo`),

  postAgendamento: (insercao: InsercaoAgendamentoAvaliacao) =>
    api.post<Recusa>(path`${agendamento}/questionario-aluno/inserir`, insercao),
  cancelarAgendamento: (tentativa: Tentativa) =>
    api.post<Recusa>(path`${agendamento}/questionario-aluno/cancelar`, tentativa),
  /** Creates the service of a substitute exam; without `idServico` there is none. */
  gerarServicoProvaSub: (solicitacao: SolicitacaoProvaSub) =>
    api.post<ServicoProvaSubstitutiva>(path`${agendamento}/prova-substitutiva/gerar-servico`, solicitacao),

  getAgendamentosAvaliacaoEnadeAtivas: () =>
    api.get<AgendamentoSimuladoEnade[]>(path`${agendamento}/simulado-enade/busca-lista-ativa`),
  getAgendamentosAvaliacaoEncerradasEnade: () =>
    api.get<AgendamentoSimuladoEnade[]>(path`${agendamento}/simulado-enade/busca-lista-encerrada`),
  agendarSimuladoEnade: (idQuestionario: Codigo) =>
    api.post<Partial<Tentativa>>(path`${agendamento}/simulado-enade/questionario/${idQuestionario}`),
  updateHorarioFinalSimuladoEnade: (tentativa: Tentativa) =>
    api.post(path`${agendamento}/simulado-enade/horario-final`, tentativa),
});
