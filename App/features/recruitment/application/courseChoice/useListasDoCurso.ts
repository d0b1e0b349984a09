import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {useLoad} from '@/core/hooks/useLoad';
import type {EscolhasDaInscricao} from '../../flow/criarFluxo';
import {lerLista} from '../../flow/lerLista';

/**
 * Loads a list that depends on earlier choices. `chave` stands for those choices: if it changes, the list is loaded
 * again. If it is undefined, a choice is still missing, and the list is empty.
 */
function useListaDe<Item>(chave: string | undefined, buscar: () => Promise<LoadAnswer<Item[]>>) {
  const carga = useLoad<Item[]>(async () => (chave ? buscar() : {ok: true, data: []}), {key: chave});
  return {...carga, flFetching: carga.flFetching && chave !== undefined};
}

/** Loads the options of the form's select menus. Each list depends on the choices made before it. */
export function useListasDoCurso({
  paisSelecionado,
  modalidadeSelecionada,
  cursoSelecionado,
  estadoSelecionado,
}: EscolhasDaInscricao) {
  const api = gatewayApi();
  const idPais = modalidadeSelecionada && paisSelecionado?.idPais;
  const idCurso = cursoSelecionado?.idCurso;
  const idEstado = estadoSelecionado?.idEstado;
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
