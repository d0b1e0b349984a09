/*
 * Loads a course step by step and hands each part to receber as soon as it is there, so a page can
 * fill up before the end. The requests run one after another; an essential one that fails stops
 * the rest, and parts already handed over stay with the caller.
 */
import type {
  CoordenadorCurso,
  DepoimentoCurso,
  ModuloMatrizCurricular,
  OfertaCursoPolo,
  PainelInformacoesCurso,
  PoloCaptacao,
  PrecoCursoPolo,
} from '@/api/gateway/captacaoTypes';
import type {GatewayApiClient} from '@/api/gateway/GatewayApi';
import type {Codigo} from '@/api/types';
import {atMost} from '@/core/basics/atMost';
import type {ApiResponse} from '@/core/http/types';

/**
 * Each call of receber passes a few of these fields, so the receiver has to merge them and not
 * replace what it has.
 */
export interface DadosDoCurso {
  meuCurso?: PainelInformacoesCurso;
  dadosCursoPolo?: OfertaCursoPolo;
  precoCursoPolo?: PrecoCursoPolo;
  polo?: PoloCaptacao;
  coordenador?: CoordenadorCurso;
  depoimentos?: DepoimentoCurso[];
  dadosMatrizCurricular?: ModuloMatrizCurricular[];
}

/**
 * Applies to each optional request on its own, so three slow ones can add 15 seconds.
 */
const ESPERA_MS = 5000;

/**
 * Turns a timeout, a failed answer and missing data alike into an empty list.
 */
const itens = <T>(resposta: ApiResponse<T[]> | undefined) => (resposta?.ok && resposta.data) || [];

/**
 * Sorts a copy, because sort would reorder the array of the response itself.
 */
const emOrdem = (modulos: ModuloMatrizCurricular[]) =>
  [...modulos].sort((um, outro) => Number(um.nrSerieIdeal) - Number(outro.nrSerieIdeal));

/** Gives false without a description or a curriculum, or if the price can't be loaded. */
export async function carregarCurso(
  api: GatewayApiClient,
  cdCurso: string,
  idPolo: Codigo,
  receber: (dados: DadosDoCurso) => void,
): Promise<boolean> {
  const doCurso = `cdCurso=${encodeURIComponent(cdCurso)}`;

  const [painel] = itens(await api.getPainelInformacoesCurso(doCurso));
  if (!painel) return false;
  receber({meuCurso: painel});

  const oferta = await api.getCursoDoPolo(cdCurso, idPolo);
  if (oferta.ok) receber({dadosCursoPolo: oferta.data});

  // A failed request ends the load, but a successful one with an empty list doesn't: the price is
  // then undefined.
  const preco = await api.getPrecoCursoPolo(cdCurso, idPolo);
  if (!preco.ok) return false;
  receber({precoCursoPolo: preco.data?.[0]});

  const polo = await atMost(ESPERA_MS, api.getDadosPolo(idPolo));
  if (polo?.ok) receber({polo: polo.data});

  const [coordenador] = itens(await atMost(ESPERA_MS, api.getPainelInformacoesCursoCoordenador(doCurso)));
  if (coordenador) receber({coordenador});

  receber({depoimentos: itens(await atMost(ESPERA_MS, api.getPainelInformacoesCursoDepoimentos(doCurso)))});

  const modulos = itens(await api.getCaptacaoMatrizCurricular(cdCurso));
  if (!modulos.length) return false;
  receber({dadosMatrizCurricular: emOrdem(modulos)});
  return true;
}
