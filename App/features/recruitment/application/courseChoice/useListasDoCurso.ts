/*
 * Loads the four lists of the course form, where each list after the countries waits for the
 * earlier choices. A key made of those choices tells `useLoad` which list is wanted.
 */
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import type {EscolhasDaInscricao} from '../../flow/criarFluxo';
import {lerLista} from '../../flow/lerLista';

/** `chave` stands for the earlier choices, and is undefined while one of them is missing. */
function useListaDe<Item>(chave: string | undefined, buscar: () => Promise<LoadAnswer<Item[]>>) {
  // Without a key there is no request, just an empty list that counts as a success.
  const carga = useLoad<Item[]>(async () => (chave ? buscar() : {ok: true, data: []}), {key: chave});
  // A list that still waits for an earlier choice shows as an empty menu and not as loading.
  return {...carga, flFetching: carga.flFetching && chave !== undefined};
}

export function useListasDoCurso({
  paisSelecionado,
  modalidadeSelecionada,
  cursoSelecionado,
  estadoSelecionado,
}: EscolhasDaInscricao) {
  const api = gatewayApi();
  // Held back until a type is chosen too, although only the country's id is sent.
  const idPais = modalidadeSelecionada && paisSelecionado?.idPais;
  const idCurso = cursoSelecionado?.idCurso;
  const idEstado = estadoSelecionado?.idEstado;
  // Country 1 and course 7 give "1|7", and state 3 makes it "1|7|3" for the cities. A key exists
  // only if its ids do, so the `?? ''` below merely satisfy the types.
  const chaveCurso = idPais && idCurso ? `${idPais}|${idCurso}` : undefined;

  return {
    paises: useLoad(() => api.getPais().then(lerLista)),
    cursos: useListaDe(idPais ? `${idPais}` : undefined, () => api.getCursos(idPais ?? '').then(lerLista)),
    estados: useListaDe(chaveCurso, () =>
      api.getEstadosPorPaisCurso(null, idPais ?? '', idCurso).then(lerLista),
    ),
    polos: useListaDe(chaveCurso && idEstado ? `${chaveCurso}|${idEstado}` : undefined, () =>
      api
        .getCidadePolo(null, {idPais: idPais ?? '', idCurso: idCurso ?? '', idEstado: idEstado ?? ''})
        .then(lerLista),
    ),
  };
}
