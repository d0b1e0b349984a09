import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import type {MainApiClient} from '../../../api/main/MainApi';
import {lerSituacao} from '../public/situacaoDoContrato';
import {CONTRATO} from './contrato';
import {ITENS_POR_PAGINA, lerPagina} from './paginasDeDocumentos';
import {textoDoStatus} from './textoDoStatus';

type Api = Parameters<typeof lerSituacao>[0] & Pick<MainApiClient, 'getHistoricoDocumentosAssinatura'>;

/** What the contract was like before a signature: unsigned, or with so many events in its history. */
export type Antes = readonly string[];

const SEM_ASSINATURA: Antes = [];
const DESCONHECIDO: Antes = ['?'];

/** Nothing where a page doesn't say where it stands: such a history wouldn't be seen to grow. */
async function contarEventos(api: Api, pagina = 0): Promise<number | undefined> {
  const {ok, data} = lerPagina(
    await api.getHistoricoDocumentosAssinatura(pagina + 1, ITENS_POR_PAGINA, CONTRATO.documento),
  );
  if (!ok || !data || !(data.proxima > pagina)) return undefined;
  if (!data.temMais) return data.itens.length;
  const seguintes = await contarEventos(api, data.proxima);
  return seguintes === undefined ? undefined : data.itens.length + seguintes;
}

/** For `houveAssinatura`. */
export async function lerAntes(api: Api): Promise<Antes | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === 'assinar' || situacao === 'vencido') return SEM_ASSINATURA;
  const eventos = await contarEventos(api);
  return eventos === undefined ? undefined : [String(eventos)];
}

/** Where nothing could be read, the document itself tells of a first signature. */
export const antesPeloDocumento = ({status}: DocumentoAssinatura): Antes =>
  textoDoStatus(status) === CONTRATO.status ? SEM_ASSINATURA : DESCONHECIDO;

/**
 * Whether the contract was signed since; nothing while nobody can tell. One that is to be signed anew stands as signed
 * already, and of some students there is no status: then a signature makes the history grow.
 */
export async function houveAssinatura(api: Api, antes: Antes): Promise<boolean | undefined> {
  const situacao = await lerSituacao(api);
  if (situacao === undefined || situacao === 'semPrazo') return undefined;
  if (situacao === 'assinar' || situacao === 'vencido') return false;
  if (!antes.length) return situacao === 'semStatus' ? undefined : true;
  const [eventosAntes, eventos] = [Number(antes[0]), await contarEventos(api)];
  // A history that has shrunk is an older one.
  if (eventos === undefined || !(eventos >= eventosAntes)) return undefined;
  return eventos > eventosAntes;
}
