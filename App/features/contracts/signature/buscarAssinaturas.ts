import type {MainApiClient} from '../../../api/main/MainApi';
import {lerSituacao} from '../public/situacaoDoContrato';
import {CONTRATO} from './contrato';
import {ITENS_POR_PAGINA, lerPagina} from './paginasDeDocumentos';

type Api = Parameters<typeof lerSituacao>[0] & Pick<MainApiClient, 'getHistoricoDocumentosAssinatura'>;

async function contarEventos(api: Api, pagina = 0): Promise<number | undefined> {
  const {ok, data} = lerPagina(
    await api.getHistoricoDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA, CONTRATO.documento),
  );
  if (!ok || !data) return undefined;
  if (!data.temMais || data.proxima <= pagina) return data.itens.length;
  const seguintes = await contarEventos(api, data.proxima);
  return seguintes === undefined ? undefined : data.itens.length + seguintes;
}

/**
 * What the academic system tells of the contract's signature; nothing where it can't be read. One that is to be signed
 * anew stands as signed already: then the document's history grows.
 */
export async function buscarAssinaturas(api: Api): Promise<string[] | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === 'assinar' || situacao === 'vencido') return [];
  if (situacao !== 'assinado' && situacao !== 'aguardando') return undefined;
  const eventos = await contarEventos(api);
  return eventos === undefined ? undefined : [situacao, `${eventos} eventos`];
}
