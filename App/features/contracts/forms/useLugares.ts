import type {Cidade, Estado, Pais} from '../../../api/main/lyceum/cadastroTypes';
import {useMainApi} from '../../../api/main/MainApi';
import {useLoad} from '../../../core/hooks/useLoad';
import {lerOpcoes} from './opcoes';
import {texto} from './valores';

/** The code of Brazil, whose states and cities are chosen from lists. Those of other countries are typed. */
export const BRASIL = '90';

export const isBrasil = (cdPais: unknown): boolean => texto(cdPais) === BRASIL;

export function useEstados() {
  const api = useMainApi();
  return useLoad(() => api.getRecuperaDadosEstado().then(lerOpcoes<Estado>('UF')));
}

/** The record keeps a country by its code, or by its name. */
export function usePaises(valor: keyof Pais) {
  const api = useMainApi();
  return useLoad(() => api.getDadosPaisEstrangeiro().then(lerOpcoes<Pais>(valor, 'nome')));
}

/** The cities of a Brazilian state; none while `uf` is empty. The record keeps a city by its code, or by its name. */
export function useCidades(uf: string, valor: keyof Cidade) {
  const api = useMainApi();
  return useLoad(
    async () => {
      if (!uf) return {ok: true, data: []};
      const resposta = await api.getCidadesPorEstado(uf);
      // A state that nobody knows has no cities. The student can choose another one.
      return !resposta.ok && resposta.status === 404
        ? {ok: true, data: []}
        : lerOpcoes<Cidade>(valor, 'nome')(resposta);
    },
    {key: uf},
  );
}
