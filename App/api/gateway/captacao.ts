import {asList, asRecord} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiResponse} from '@/core/http/types';
import type {Codigo} from '../types';
import type {
  BonusCurso,
  CampanhaAtiva,
  CidadeCaptacao,
  CidadePolo,
  CoordenadorCurso,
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
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import type {GatewayClient} from './GatewayBaseApi';

const captacao = raw(GatewayApiPrefixes.centralCaptacaoStandaloneApi);

/** Encoded "field=value" pairs, joined by "&". */
type Filtro = string;

const asPaginaOuLista = <Item extends object>(resposta: ApiResponse): ApiResponse<Pagina<Item> | Item[]> =>
  Array.isArray(resposta.data) ? asList<Item>(resposta) : asRecord<Pagina<Item>>(resposta);

type SemUso = null | undefined;

export const captacaoEndpoints = (api: GatewayClient) => ({
  getCampanhasAtivas: () =>
    api
      .get(
        path`${captacao}/parametros-campanha-central/list?flAtivo=true&flAtivoApp=true`,
        undefined,
        WAITED_FOR,
      )
      .then(asList<CampanhaAtiva>),
  getTipoCurso: () => api.get(path`${captacao}/unidade-ensino`).then(asRecord<Pagina<UnidadeEnsino>>),
  getNichosEUnidadeDeEnsino: () =>
    api.get(path`${captacao}/unidade-ensino/list/clean/nichos`).then(asList<NichosUnidadeEnsino>),
  getNichosConformeUnidadeEnsino: (unidade: string = 'EAD_GRAD') =>
    api.get(path`${captacao}/nicho/unidade-ensino/${unidade}`).then(asList<Nicho>),
  /** `extra` has to begin with "&". */
  filtrarPorNichos: (
    nichos: Codigo[] = [],
    nome?: string | null,
    unidades: Codigo[] = [],
    extra: Filtro = '',
  ) => api.get(busca(nichos, nome, unidades, extra)).then(asList<CursoCaptacao>),

  getPainelInformacoesCurso: (filtro: Filtro) =>
    api
      .get(path`${captacao}/painel-informacoes-curso/list?flAtivo=true&${raw(filtro)}`)
      .then(asList<PainelInformacoesCurso>),
  getPainelInformacoesCursoPage: (filtro: Filtro) =>
    api
      .get(path`${captacao}/painel-informacoes-curso?flAtivo=true&${raw(filtro)}`)
      .then(asRecord<Pagina<PainelInformacoesCurso>>),
  getPainelInformacoesCursoCoordenador: (filtro: Filtro) =>
    api
      .get(path`${captacao}/painel-informacoes-curso-coordenador/list?flAtivo=true&${raw(filtro)}`)
      .then(asList<CoordenadorCurso>),
  getPainelInformacoesCursoDepoimentos: (filtro: Filtro) =>
    api
      .get(path`${captacao}/painel-informacoes-curso-depoimentos/list?flAtivo=true&${raw(filtro)}`)
      .then(asList<DepoimentoCurso>),
  getPainelInformacoesCursoBonus: (cdCurso: string) =>
    api
      .get(
        path`${captacao}/painel-informacoes-curso-bonus/list?flAtivo=true&cdCurso=eq%28%29&cdCurso=or%28${cdCurso}%29&cdCurso=eq%28%29&cdCurso=eq%28${cdCurso}%29`,
      )
      .then(asList<BonusCurso>),
  getCaptacaoMatrizCurricular: (idCurso: Codigo) =>
    api.get(path`${captacao}/matriz-curricular?idCurso=${idCurso}`).then(asList<ModuloMatrizCurricular>),

  getCursos: (idPais: Codigo) =>
    api.get(path`${captacao}/curso?idPais=${idPais}`).then(asList<CursoCaptacao>),
  getCursoDoPolo: (idCurso: Codigo, idPolo: Codigo) =>
    api.get(path`${captacao}/curso?idCurso=${idCurso}&idPolo=${idPolo}`).then(asRecord<OfertaCursoPolo>),
  getDadosPolo: (idPolo: Codigo) => api.get(path`${captacao}/polo/${idPolo}`).then(asRecord<PoloCaptacao>),
  getPrecoCursoPolo: (idCurso: Codigo, idPolo: Codigo) =>
    api.get(path`${captacao}/preco-curso-polo/${idCurso}/${idPolo}`).then(asList<PrecoCursoPolo>),

  getPais: () => api.get(path`${captacao}/pais`).then(asRecord<Pagina<PaisCaptacao>>),
  getEstadosPorPaisCurso: (_: SemUso, idPais: Codigo, idCurso?: Codigo | null) =>
    api.get(path`${captacao}/estado`, {idPais, idCurso, size: 30}).then(asPaginaOuLista<EstadoCaptacao>),
  getCidades: (_: SemUso, idEstado: Codigo) =>
    api.get(path`${captacao}/cidade?idEstado=${idEstado}`).then(asList<CidadeCaptacao>),
  getCidadePolo: (
    _: SemUso,
    {idPais, idCurso, idEstado}: {idPais: Codigo; idCurso: Codigo; idEstado: Codigo},
  ) =>
    api
      .get(path`${captacao}/polo?idPais=${idPais}&idCurso=${idCurso}&idEstado=${idEstado}`)
      .then(asList<CidadePolo>),
  getCEP: (_: SemUso, cep: string) => api.get(path`${captacao}/cep/${cep}`).then(asRecord<EnderecoCep>),
  buscarCupom: (cdCupom: string) =>
    api.get(path`${captacao}/cupom/${cdCupom}`, undefined, WAITED_FOR).then(asRecord<Cupom>),
});

/** The server expects an "&" even before the first filter. */
function busca(nichos: Codigo[], nome: string | null | undefined, unidades: Codigo[], extra: Filtro) {
  let address = path`${captacao}/v2/curso/list/clean/custom?`;
  for (const id of nichos) address = path`${address}&nicho.idNicho=${id}`;
  // The server would also search for the blank that some keyboards add after a word.
  const procurado = nome?.trim();
  if (procurado) address = path`${address}&nmCurso=${raw(`contains%28${encodeURIComponent(procurado)}%29`)}`;
  for (const id of unidades) address = path`${address}&nicho.unidadeEnsino.idUnidadeEnsino=${id}`;
  return path`${address}&flAtivo=true${raw(extra)}`;
}
