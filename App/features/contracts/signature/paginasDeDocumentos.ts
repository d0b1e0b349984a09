import type {DocumentoAssinatura, PaginaDocumentos} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {recordsOf} from '@/core/basics/recordsOf';
import type {LoadAnswer} from '@/core/basics/settle';
import type {Page} from '@/core/hooks/useLoadPages';
import type {ApiResponse} from '@/core/http/types';
import {comAssinaturaContada} from '../public/situacaoDoContrato';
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
  const atual = Number(currentPage);
  return {ok: true, data: {itens: recordsOf(listData), hasMore: atual < Number(lastPage), nextPage: atual}};
}

/** The server's list learns of a signature only later. */
function comAssinatura(documento: DocumentoAssinatura): DocumentoAssinatura {
  if (documento.documento !== CONTRATO.documento || !podeAssinarDocumento(documento.status)) return documento;
  const situacao = comAssinaturaContada('assinar');
  if (situacao === 'assinar') return documento;
  return {
    ...documento,
    status: situacao === 'assinado' ? 'Assinado pelo aluno' : 'EnviadoParaAssinaturaExterna',
  };
}

type Api = Pick<MainApiClient, 'getDocumentosAssinatura'>;

/** Waits for a running signature, because the list would still show the contract as unsigned. */
export async function lerDocumentos(api: Api, pagina: number) {
  await assinaturaEmCurso.fim();
  const resposta = lerPagina(await api.getDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA));
  return resposta.ok && resposta.data
    ? {...resposta, data: {...resposta.data, itens: resposta.data.itens.map(comAssinatura)}}
    : resposta;
}

export async function lerPendentes(api: Api, pagina: number): Promise<LoadAnswer<Page<DocumentoAssinatura>>> {
  const resposta = await lerDocumentos(api, pagina);
  if (!resposta.ok || !resposta.data) return resposta;
  const {nextPage} = resposta.data;
  const itens = resposta.data.itens.filter(({status}) => podeAssinarDocumento(status));
  // If the server sent the same page again, reading would otherwise never end.
  const hasMore = resposta.data.hasMore && nextPage > pagina;
  return itens.length || !hasMore
    ? {ok: true, data: {itens, hasMore, nextPage}}
    : lerPendentes(api, nextPage);
}
