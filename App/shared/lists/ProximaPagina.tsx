import type {Carga} from '../screens/Carga';
import {FalhaDaCarga, type TextosDaFalha} from '../screens/FalhaDaCarga';
import {SharedListagemPlaceHolderComponent} from './SharedListagemPlaceHolderComponent';

/** Stands under the last row: the next page loads, or has failed and can be asked for again. */
export function ProximaPagina({carga, ...textos}: TextosDaFalha & {carga: Carga<unknown>}) {
  const {fetchMais, flFetchingMais, flFalhouMais = false, dsFalha} = carga;
  if (!fetchMais) return null;
  if (flFetchingMais) return <SharedListagemPlaceHolderComponent qtItens={4} />;
  const falha = {data: undefined, flFetching: false, flFalhou: flFalhouMais, dsFalha, fetch: fetchMais};
  return <FalhaDaCarga carga={falha} {...textos} />;
}
