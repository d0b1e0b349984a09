import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {lerSituacao} from '../public/situacaoDoContrato';
import {CONTRATO} from './contrato';
import {ITENS_POR_PAGINA, lerPagina} from './paginasDeDocumentos';
import {textoDoStatus} from './textoDoStatus';

type Api = Parameters<typeof lerSituacao>[0] & Pick<MainApiClient, 'getHistoricoDocumentosAssinatura'>;

/**
 * The state of the contract before a signature: an empty list if the contract was unsigned. Otherwise the list has
 * one entry, the number of events in the contract's history, or "?" if that number is unknown.
 */
export type Antes = readonly string[];

const SEM_ASSINATURA: Antes = [];
const DESCONHECIDO: Antes = ['?'];

/**
 * Counts the events in the contract's history on all pages. Gives undefined if a page can't be read or doesn't tell
 * its own number, because the next page can't be requested without it and the count would be too low.
 */
async function contarEventos(api: Api, pagina = 0): Promise<number | undefined> {
  const {ok, data} = lerPagina(
    await api.getHistoricoDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA, CONTRATO.documento),
  );
  if (!ok || !data || !(data.nextPage > pagina)) return undefined;
  if (!data.hasMore) return data.itens.length;
  const seguintes = await contarEventos(api, data.nextPage);
  return seguintes === undefined ? undefined : data.itens.length + seguintes;
}

/** Reads the contract's state before a signature. `houveAssinatura` compares it with the state afterwards. */
export async function lerAntes(api: Api): Promise<Antes | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === 'assinar' || situacao === 'vencido') return SEM_ASSINATURA;
  const eventos = await contarEventos(api);
  return eventos === undefined ? undefined : [String(eventos)];
}

/**
 * Guesses the contract's earlier state from the document's status in the list, if `lerAntes` couldn't read it. Only
 * the status "Não Entregue" is certain: the contract was unsigned. Any other status gives an unknown state.
 */
export const antesPeloDocumento = ({status}: DocumentoAssinatura): Antes =>
  textoDoStatus(status) === CONTRATO.status ? SEM_ASSINATURA : DESCONHECIDO;

/**
 * Whether the contract has been signed since `antes` was read; undefined if that can't be found out.
 *
 * 1. If the student must sign now, the contract hasn't been signed.
 * 2. If the contract was unsigned before, every other status proves the new signature. Some students have no status
 *    at all; the result is then undefined.
 * 3. If the contract had a signature before, the status proves nothing, because a contract that must be signed again
 *    keeps its old status. A new event in the contract's history then counts as the signature.
 */
export async function houveAssinatura(api: Api, antes: Antes): Promise<boolean | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === undefined || situacao === 'semPrazo') return undefined;
  if (situacao === 'assinar' || situacao === 'vencido') return false;
  if (!antes.length) return situacao === 'semStatus' ? undefined : true;
  const [eventosAntes, eventos] = [Number(antes[0]), await contarEventos(api)];
  // Events are never removed from the history. If there are fewer than before, the server's answer is outdated.
  if (eventos === undefined || !(eventos >= eventosAntes)) return undefined;
  return eventos > eventosAntes;
}
