/*
 * Reads the student's documents page by page and corrects them with signatures that the server
 * doesn't list yet. lerPagina turns each answer into the app's form of a page. contarNaLista
 * registers a correction, which lerDocumentos lays over the items it reads, and lerPendentes then
 * keeps what can still be signed.
 */
import type {DocumentoAssinatura, PaginaDocumentos} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import type {Page} from '@/core/hooks/useLoadPages';
import type {ApiResponse} from '@/core/http/types';
import {assinaturaEmCurso} from './assinaturaEmCurso';
import {CONTRATO} from './contrato';
import {podeAssinarDocumento} from './podeAssinarDocumento';

export const ITENS_POR_PAGINA = 5;

/** The server counts pages from 1, the app's lists from 0. */
export function lerPagina<Linha extends object>(
  resposta: ApiResponse<PaginaDocumentos<Linha>>,
): LoadAnswer<Page<Linha> & {nextPage: number}> {
  if (!resposta.ok) return resposta;
  const {listData, currentPage, lastPage} = resposta.data ?? {};
  // Serves as the next index as it stands: page 1 of the server is index 0 here, so currentPage 1
  // means that index 1 follows. Without data it is NaN, and hasMore becomes false.
  const atual = Number(currentPage);
  return {ok: true, data: {itens: recordsOf(listData), hasMore: atual < Number(lastPage), nextPage: atual}};
}

const isContrato = ({documento}: DocumentoAssinatura) => documento === CONTRATO.documento;

const contados = toldAsDone<readonly DocumentoAssinatura[]>();

/** The server's list learns of a signature only later. */
export function contarNaLista({status: antes}: DocumentoAssinatura, flMenor: boolean): void {
  const status = flMenor ? 'EnviadoParaAssinaturaExterna' : 'Assinado pelo aluno';
  // Matches by the old status too, so a contract that the server has since given another status is
  // left as it is.
  const isAntigo = (lido: DocumentoAssinatura) => isContrato(lido) && lido.status === antes;
  contados.tell(CONTRATO.documento, itens =>
    itens.some(isAntigo) ? itens.map(lido => (isAntigo(lido) ? {...lido, status} : lido)) : itens,
  );
}

type Api = Pick<MainApiClient, 'getDocumentosAssinatura'>;

/** Waits for a running signature, because the list would still show the contract as unsigned. */
export async function lerDocumentos(api: Api, pagina: number) {
  await assinaturaEmCurso.fim();
  const resposta = lerPagina(await api.getDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA));
  if (!resposta.ok || !resposta.data) return resposta;
  const {itens} = resposta.data;
  return {...resposta, data: {...resposta.data, itens: contados.over(itens, () => itens.some(isContrato))}};
}

export async function lerPendentes(api: Api, pagina: number): Promise<LoadAnswer<Page<DocumentoAssinatura>>> {
  const resposta = await lerDocumentos(api, pagina);
  if (!resposta.ok || !resposta.data) return resposta;
  const {nextPage} = resposta.data;
  const itens = resposta.data.itens.filter(({status}) => podeAssinarDocumento(status));
  // If the server sent the same page again, reading would otherwise never end.
  const hasMore = resposta.data.hasMore && nextPage > pagina;
  // An empty page with more behind it would look like the end of the list, so reading goes on
  // until something can be signed or the pages end.
  return itens.length || !hasMore
    ? {ok: true, data: {itens, hasMore, nextPage}}
    : lerPendentes(api, nextPage);
}
