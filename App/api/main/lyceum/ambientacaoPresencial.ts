/*
 * Lists the classes a student can book for the on-site introduction, asks for their free places,
 * and books or cancels. A booking starts from a `PortalTurma` of the open classes, which is put
 * whole into the new enrolment. Cancelling starts from the history, since that is where the
 * enrolment's own id is found.
 */
import {asList, asNumber, asValues} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo, DataHora} from '../../types';

export interface PortalTurma {
  id: Codigo;
  tipoTurma?: string | null;
  nmTurma?: string | null;
  dtAgendamento?: DataHora | null;
  hrAgendamento?: string | null;
  hrAgendamentoFim?: string | null;
}

export interface PortalTurmaInscricao {
  id: Codigo;
  idPortalTurma: PortalTurma;
}

/**
 * The literal types `null` and `false` let the compiler refuse any other value, yet the fields
 * must be written out because none is optional.
 */
export interface NovaPortalTurmaInscricao {
  cdAluno: {aluno: string};
  cdCandidato: null;
  cdConcurso: null;
  flConfirmacao: false;
  flFrequencia: false;
  idUsuario: null;
  idPortalTurma: PortalTurma;
}

const lyceum = raw(ApiPrefixes.lyceumBaseApi);

export const ambientacaoPresencialEndpoints = (api: ApiClient) => ({
  getListaTiposAgendamentosAmbientacaoPresencial: () =>
    api.get(path`${lyceum}/portal-sala/list-tipos-agendamentos`).then(asValues<string>),
  getAmbientacaoPresencialTurmasAbertas: () =>
    api.get(path`${lyceum}/portal-turma`).then(asList<PortalTurma>),
  // Gives a bare number for one class, so a list of classes needs one call for each.
  getAmbientacaoPresencialVagasAbertas: (id: Codigo) =>
    api.get(path`${lyceum}/portal-turma/vagas/${id}`).then(asNumber),
  getAmbientacaoPresencialHistoricoAgendamentos: () =>
    api.get(path`${lyceum}/portal-turma-inscricao`).then(asList<PortalTurmaInscricao>),
  postAmbientacaoPresencialAgendar: (inscricao: NovaPortalTurmaInscricao) =>
    api.post(path`${lyceum}/portal-turma-inscricao`, inscricao),
  // Takes the id of the enrolment, not that of the class in `idPortalTurma`. Both types have an
  // `id`, so the compiler would accept a class by mistake.
  deleteAmbientacaoPresencialAgendar: ({id}: Pick<PortalTurmaInscricao, 'id'>) =>
    api.delete(path`${lyceum}/portal-turma-inscricao/${id}`),
});
