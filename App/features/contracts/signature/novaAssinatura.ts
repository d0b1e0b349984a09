import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {lerSituacao} from '../public/situacaoDoContrato';
import {CONTRATO} from './contrato';
import {ITENS_POR_PAGINA, lerPagina} from './paginasDeDocumentos';
import {textoDoStatus} from './textoDoStatus';

type Api = Parameters<typeof lerSituacao>[0] & Pick<MainApiClient, 'getHistoricoDocumentosAssinatura'>;

/** Empty if the contract was unsigned. Otherwise its only item is the number of events in the history, or "?". */
export type Antes = readonly string[];

const SEM_ASSINATURA: Antes = [];
const DESCONHECIDO: Antes = ['?'];

/** Undefined if a page is missing or repeated, because the number would be wrong. */
async function contarEventos(api: Api, pagina = 0): Promise<number | undefined> {
  const {ok, data} = lerPagina(
    await api.getHistoricoDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA, CONTRATO.documento),
  );
  if (!ok || !data || !(data.nextPage > pagina)) return undefined;
  if (!data.hasMore) return data.itens.length;
  const seguintes = await contarEventos(api, data.nextPage);
  return seguintes === undefined ? undefined : data.itens.length + seguintes;
}

export async function lerAntes(api: Api): Promise<Antes | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === 'assinar' || situacao === 'vencido') return SEM_ASSINATURA;
  const eventos = await contarEventos(api);
  return eventos === undefined ? undefined : [String(eventos)];
}

/** Only "Não Entregue" is certain: any other status may belong to an earlier signature. */
export const antesPeloDocumento = ({status}: DocumentoAssinatura): Antes =>
  textoDoStatus(status) === CONTRATO.status ? SEM_ASSINATURA : DESCONHECIDO;

/** A contract to be signed again keeps its old status, so a new event in its history counts instead. */
export async function houveAssinatura(api: Api, antes: Antes): Promise<boolean | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === undefined || situacao === 'semPrazo') return undefined;
  if (situacao === 'assinar' || situacao === 'vencido') return false;
  if (!antes.length) return situacao === 'semStatus' ? undefined : true;
  const [eventosAntes, eventos] = [Number(antes[0]), await contarEventos(api)];
  // Events are never removed from the history, so fewer than before mean an outdated answer.
  if (eventos === undefined || !(eventos >= eventosAntes)) return undefined;
  return eventos > eventosAntes;
}
