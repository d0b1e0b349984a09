import {asList, asRecord} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import type {ControleServico} from '@/core/session/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {
  Aceite,
  AcessoInternetPatrocinada,
  AvisoPaginaInicial,
  Banner,
  ReporteErro,
  RespostaQuizNps,
} from './inicioTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

export const inicioEndpoints = (api: ApiClient) => ({
  getControleServicoByPlataforma: ({tpPlataforma}: {tpPlataforma: 'APP'}) =>
    api
      .get(path`${ambiente}/controle-servico/plataforma/${tpPlataforma}`, undefined, WAITED_FOR)
      .then(asList<ControleServico>),
  /** `entity` in the answer tells whether the feature is switched on. */
  getControleServicoByName: ({nmServico, tpPlataforma}: {nmServico: string; tpPlataforma: 'APP'}) =>
    api
      .get(path`${ambiente}/controle-servico/ativa/${nmServico}/${tpPlataforma}`, undefined, WAITED_FOR)
      .then(asRecord<{entity?: boolean}>),

  getNovoMuralAvisosPaginaInicial: () => api.get(path`${ambiente}/banner/search/active`).then(asList<Banner>),
  getMuralAvisosPaginaInicial: () =>
    api
      .get(path`${ambiente}/mural-aviso/pagina-inicial?page=1&offset=100`)
      .then(asRecord<{listData?: AvisoPaginaInicial[]}>),
  getAutorizaInternetPatrocinada: () =>
    api.get(path`${ambiente}/internet-patrocinada/validar-acesso`).then(asRecord<AcessoInternetPatrocinada>),

  getListaDeAceites: () => api.get(path`${ambiente}/usuario-log-aceite/lista-aceites`).then(asList<Aceite>),
  validaAceite: (nmAceite: string) =>
    api.get(path`${ambiente}/usuario-log-aceite/${nmAceite}`).then(asRecord<Aceite>),
  aceiteNomeAta: (nmAceite: string, flAceite: boolean) =>
    api.post(path`${ambiente}/usuario-log-aceite/${nmAceite}/${flAceite}`),
  removerLogsAssinaturaContrato: () => api.delete(path`${ambiente}/log-assinatura-contrato/`),

  postQuizNps: (resposta: RespostaQuizNps) => api.post(path`${ambiente}/quiz-nps/`, resposta),
  postReportarErro: (reporte: ReporteErro) =>
    api.post(path`${ambiente}/reporte-erro`, reporte, {holdsFile: true}),
});
