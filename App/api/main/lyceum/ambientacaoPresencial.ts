import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {Codigo, DataHora} from '../../types';

/** An open orientation class. Travels back whole in a booking. */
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

/** Booking of in-person orientation classes. */
export const ambientacaoPresencialEndpoints = (api: ApiClient) => ({
  getListaTiposAgendamentosAmbientacaoPresencial: () =>
    api.get<string[]>(path`${lyceum}/portal-sala/list-tipos-agendamentos`),
  getAmbientacaoPresencialTurmasAbertas: () => api.get<PortalTurma[]>(path`${lyceum}/portal-turma`),
  /** The number of open places. */
  getAmbientacaoPresencialVagasAbertas: (id: Codigo) =>
    api.get<number>(path`${lyceum}/portal-turma/vagas/${id}`),
  getAmbientacaoPresencialHistoricoAgendamentos: () =>
    api.get<PortalTurmaInscricao[]>(path`${lyceum}/portal-turma-inscricao`),
  postAmbientacaoPresencialAgendar: (inscricao: NovaPortalTurmaInscricao) =>
    api.post(path`${lyceum}/portal-turma-inscricao`, inscricao),
  deleteAmbientacaoPresencialAgendar: ({id}: Pick<PortalTurmaInscricao, 'id'>) =>
    api.delete(path`${lyceum}/portal-turma-inscricao/${id}`),
});
