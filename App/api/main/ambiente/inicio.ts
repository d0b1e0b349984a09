import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import type {ControleServico} from '../../../core/session/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {
  Aceite,
  AcessoInternetPatrocinada,
  AvisoPaginaInicial,
  Banner,
  ReporteErro,
  RespostaQuizNps,
} from './inicioTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

/** What the home screen and the app frame ask for: switches, notices, accepted terms, surveys and reports. */
export const inicioEndpoints = (api: ApiClient) => ({
  getControleServicoByPlataforma: ({tpPlataforma}: {tpPlataforma: 'APP'}) =>
    api.get<ControleServico[]>(path`${ambiente}/controle-servico/plataforma/${tpPlataforma}`),
  /** `entity` is the switch's state. */
  getControleServicoByName: ({nmServico, tpPlataforma}: {nmServico: string; tpPlataforma: 'APP'}) =>
    api.get<{entity?: boolean}>(path`${ambiente}/controle-servico/ativa/${nmServico}/${tpPlataforma}`),

  getNovoMuralAvisosPaginaInicial: () => api.get<Banner[]>(path`${ambiente}/banner/search/active`),
  getMuralAvisosPaginaInicial: () =>
    api.get<{listData?: AvisoPaginaInicial[]}>(
      path`${ambiente}/mural-aviso/pagina-inicial?page=1&offset=100`,
    ),
  getAutorizaInternetPatrocinada: () =>
    api.get<AcessoInternetPatrocinada>(path`${ambiente}/internet-patrocinada/validar-acesso`),

  getListaDeAceites: () => api.get<Aceite[]>(path`${ambiente}/usuario-log-aceite/lista-aceites`),
  validaAceite: (nmAceite: string) =>
    api.get<Aceite | null>(path`${ambiente}/usuario-log-aceite/${nmAceite}`),
  aceiteNomeAta: (nmAceite: string, flAceite: boolean) =>
    api.post(path`${ambiente}/usuario-log-aceite/${nmAceite}/${flAceite}`),
  removerLogsAssinaturaContrato: () => api.delete(path`${ambiente}/log-assinatura-contrato/`),

  postQuizNps: (resposta: RespostaQuizNps) => api.post(path`${ambiente}/quiz-nps/`, resposta),
  postReportarErro: (reporte: ReporteErro) => api.post(path`${ambiente}/reporte-erro`, reporte),
});
