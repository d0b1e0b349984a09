import {asList} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  OfertaAgendamento,
  OfertaAgendamentoItem,
  OfertaAgendamentoItemAluno,
} from './aulasPraticasTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

export const aulasPraticasEndpoints = (api: ApiClient) => ({
  getAgendamentosAulasPraticasDisponiveis: (
    ano: Codigo,
    semestre: Codigo,
    cdCurso: string,
    cdDisciplina: string,
  ) =>
    api
      .get(
        path`${ambiente}/oferta-agendamento/ano/${ano}/semestre/${semestre}/curso/${cdCurso}/disciplina/${cdDisciplina}`,
      )
      .then(asList<OfertaAgendamento>),
  getAgendamentosRealizados: (ano: Codigo, semestre: Codigo, cdCurso: string, cdDisciplina: string) =>
    api
      .get(
        path`${ambiente}/oferta-agendamento-item-aluno/ano/${ano}/semestre/${semestre}/curso/${cdCurso}/disciplina/${cdDisciplina}`,
      )
      .then(asList<OfertaAgendamento>),
  getHorariosAgendamentoAulasPraticas: (
    idOfertaAgendamento: Codigo,
    ano: Codigo,
    semestre: Codigo,
    cdCurso: string,
    cdDisciplina: string,
    idSala: Codigo,
  ) =>
    api
      .get(
        path`${ambiente}/oferta-agendamento-item/ano/${ano}/semestre/${semestre}/curso/${cdCurso}/disciplina/${cdDisciplina}/oferta-agendamento/${idOfertaAgendamento}/sala/${idSala}`,
      )
      .then(asList<OfertaAgendamentoItem>),
  postAgendamentoAulasPraticas: (agendamento: OfertaAgendamentoItemAluno) =>
    api.post(path`${ambiente}/oferta-agendamento-item-aluno`, agendamento),
  putAgendamentoAulasPraticas: (agendamento: OfertaAgendamentoItemAluno) =>
    api.put(path`${ambiente}/oferta-agendamento-item-aluno/${agendamento.id}`, agendamento),
  deleteAgendamentoAulaPratica: (id: Codigo) =>
    api.delete(path`${ambiente}/oferta-agendamento-item-aluno/${id}`),
});
