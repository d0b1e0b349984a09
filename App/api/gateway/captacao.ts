import {path, raw} from '../../core/http/path';
import type {Codigo} from '../types';
import type {
  BonusCurso,
  CampanhaAtiva,
  CidadeCaptacao,
  CidadePolo,
  Cupom,
  CursoCaptacao,
  DepoimentoCurso,
  EnderecoCep,
  EstadoCaptacao,
  ModuloMatrizCurricular,
  Nicho,
  NichosUnidadeEnsino,
  OfertaCursoPolo,
  Pagina,
  PainelInformacoesCurso,
  PaisCaptacao,
  PoloCaptacao,
  PrecoCursoPolo,
  UnidadeEnsino,
} from './captacaoTypes';
import type {GatewayClient} from './GatewayBaseApi';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';

const captacao = raw(GatewayApiPrefixes.centralCaptacaoStandaloneApi);

/** Ready-made filters of the form "field=value", joined by "&"; operators are written "contains%28value%29". */
type Filtro = string;

/** Some methods have a first argument without a use. */
type SemUso = null | undefined;

/** The catalogue of courses, and the places where they are offered. */
export const captacaoEndpoints = (api: GatewayClient) => ({
  getCampanhasAtivas: () =>
    api.get<CampanhaAtiva[]>(path`${captacao}/parametros-campanha-central/list?flAtivo=true&flAtivoApp=true`),
  getTipoCurso: () => api.get<Pagina<UnidadeEnsino>>(path`${captacao}/unidade-ensino`),
  getNichosEUnidadeDeEnsino: () =>
    api.get<NichosUnidadeEnsino[]>(path`${captacao}/unidade-ensino/list/clean/nichos`),
  getNichosConformeUnidadeEnsino: (unidade: string = 'EAD_GRAD') =>
    api.get<Nicho[]>(path`${captacao}/nicho/unidade-ensino/${unidade}`),
  /** `extra` is a ready-made filter that begins with "&". */
  filtrarPorNichos: (
    nichos: Codigo[] = [],
    nome?: string | null,
    unidades: Codigo[] = [],
    extra: Filtro = '',
  ) => api.get<CursoCaptacao[]>(busca(nichos, nome, unidades, extra)),

  getPainelInformacoesCurso: (filtro: Filtro) =>
    api.get<PainelInformacoesCurso[]>(
      path`${captacao}/painel-informacoes-curso/list?flAtivo=true&${raw(filtro)}`,
    ),
  getPainelInformacoesCursoPage: (filtro: Filtro) =>
    api.get<Pagina<PainelInformacoesCurso>>(
      path`${captacao}/painel-informacoes-curso?flAtivo=true&${raw(filtro)}`,
    ),
  getPainelInformacoesCursoCoordenador: (filtro: Filtro) =>
    api.get<object[]>(
      path`${captacao}/painel-informacoes-curso-coordenador/list?flAtivo=true&${raw(filtro)}`,
    ),
  getPainelInformacoesCursoDepoimentos: (filtro: Filtro) =>
    api.get<DepoimentoCurso[]>(
      path`${captacao}/painel-informacoes-curso-depoimentos/list?flAtivo=true&${raw(filtro)}`,
    ),
  getPainelInformacoesCursoBonus: (cdCurso: string) =>
    api.get<BonusCurso[]>(
      path`${captacao}/painel-informacoes-curso-bonus/list?flAtivo=true&cdCurso=eq%28%29&cdCurso=or%28${cdCurso}%29&cdCurso=eq%28%29&cdCurso=eq%28${cdCurso}%29`,
    ),
  getCaptacaoMatrizCurricular: (idCurso: Codigo) =>
    api.get<ModuloMatrizCurricular[]>(path`${captacao}/matriz-curricular?idCurso=${idCurso}`),

  getCursos: (idPais: Codigo) => api.get<CursoCaptacao[]>(path`${captacao}/curso?idPais=${idPais}`),
  getCursoDoPolo: (idCurso: Codigo, idPolo: Codigo) =>
    api.get<OfertaCursoPolo>(path`${captacao}/curso?idCurso=${idCurso}&idPolo=${idPolo}`),
  getDadosPolo: (idPolo: Codigo) => api.get<PoloCaptacao>(path`${captacao}/polo/${idPolo}`),
  getPrecoCursoPolo: (idCurso: Codigo, idPolo: Codigo) =>
    api.get<PrecoCursoPolo[]>(path`${captacao}/preco-curso-polo/${idCurso}/${idPolo}`),

  getPais: () => api.get<Pagina<PaisCaptacao>>(path`${captacao}/pais`),
  getEstadosPorPaisCurso: (_: SemUso, idPais: Codigo, idCurso?: Codigo | null) =>
    api.get<Pagina<EstadoCaptacao> | EstadoCaptacao[]>(path`${captacao}/estado`, {idPais, idCurso, size: 30}),
  getCidades: (_: SemUso, idEstado: Codigo) =>
    api.get<CidadeCaptacao[]>(path`${captacao}/cidade?idEstado=${idEstado}`),
  /** The study centres that offer a course in a state. */
  getCidadePolo: (
    _: SemUso,
    {idPais, idCurso, idEstado}: {idPais: Codigo; idCurso: Codigo; idEstado: Codigo},
  ) => api.get<CidadePolo[]>(path`${captacao}/polo?idPais=${idPais}&idCurso=${idCurso}&idEstado=${idEstado}`),
  getCEP: (_: SemUso, cep: string) => api.get<EnderecoCep>(path`${captacao}/cep/${cep}`),
  buscarCupom: (cdCupom: string) => api.get<Cupom>(path`${captacao}/cupom/${cdCupom}`),
});

/** The service wants each filter with its own "&", the first one too. */
function busca(nichos: Codigo[], nome: string | null | undefined, unidades: Codigo[], extra: Filtro) {
  let address = path`${captacao}/v2/curso/list/clean/custom?`;
  for (const id of nichos) address = path`${address}&nicho.idNicho=${id}`;
  if (nome) address = path`${address}&nmCurso=${raw(`contains%28${encodeURIComponent(nome)}%29`)}`;
  for (const id of unidades) address = path`${address}&nicho.unidadeEnsino.idUnidadeEnsino=${id}`;
  return path`${address}&flAtivo=true${raw(extra)}`;
}
