import type {MainApiClient} from '../../../api/main/MainApi';
import type {DocumentoAssinatura, PaginaDocumentos} from '../../../api/main/lyceum/documentosTypes';
import type {Page} from '../../../core/hooks/useLoadPages';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {registros} from '../../../core/http/registros';
import type {ApiResponse} from '../../../core/http/types';
import {comAssinaturaContada} from '../public/situacaoDoContrato';
import {assinaturaEmCurso} from './assinaturaEmCurso';
import {CONTRATO} from './contrato';
import {podeAssinarDocumento} from './podeAssinarDocumento';

export const ITENS_POR_PAGINA = 5;

/** A page as the lists load it, which count from 0. One that doesn't say where it stands is the last. */
export function lerPagina<Linha extends object>(
  resposta: ApiResponse<PaginaDocumentos<Linha>>,
): LoadAnswer<Page<Linha> & {proxima: number}> {
  if (!resposta.ok) return resposta;
  const {listData, currentPage, lastPage} = resposta.data ?? {};
  const atual = Number(currentPage);
  return {ok: true, data: {itens: registros(listData), temMais: atual < Number(lastPage), proxima: atual}};
}

/** The list learns late of a signature that the student was told of. */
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

/** All documents, as they are once a signature on its way has ended. */
export async function lerDocumentos(api: Api, pagina: number) {
  await assinaturaEmCurso.fim();
  const resposta = lerPagina(await api.getDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA));
  return resposta.ok && resposta.data
    ? {...resposta, data: {...resposta.data, itens: resposta.data.itens.map(comAssinatura)}}
    : resposta;
}

/** Reads on from that page until one holds something to sign. */
export async function lerPendentes(api: Api, pagina: number): Promise<LoadAnswer<Page<DocumentoAssinatura>>> {
  const resposta = await lerDocumentos(api, pagina);
  if (!resposta.ok || !resposta.data) return resposta;
  const {proxima} = resposta.data;
  const itens = resposta.data.itens.filter(({status}) => podeAssinarDocumento(status));
  // A server that sends the same page again and again would be read for ever.
  const temMais = resposta.data.temMais && proxima > pagina;
  return itens.length || !temMais ? {ok: true, data: {itens, temMais, proxima}} : lerPendentes(api, proxima);
}
