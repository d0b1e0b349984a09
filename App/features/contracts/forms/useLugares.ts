/*
 * Loads the states, countries and cities that address fields offer, each as options with a load
 * state. The caller names the property to be stored, since forms may keep a different one, while
 * countries and cities are labelled by name.
 */
import type {Cidade, Estado, Pais} from '@/api/main/lyceum/cadastroTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {lerOpcoes} from './opcoes';
import {texto} from './valores';

export const BRASIL = '90';

export const isBrasil = (cdPais: unknown): boolean => texto(cdPais) === BRASIL;

export function useEstados() {
  const api = mainApi();
  return useLoad(() => api.getRecuperaDadosEstado().then(lerOpcoes<Estado>('UF')));
}

export function usePaises(valor: keyof Pais) {
  const api = mainApi();
  return useLoad(() => api.getDadosPaisEstrangeiro().then(lerOpcoes<Pais>(valor, 'nome')));
}

export function useCidades(uf: string, valor: keyof Cidade) {
  const api = mainApi();
  return useLoad(
    async () => {
      // Without a state there is nothing to ask for, so the list is empty and not failed.
      if (!uf) return {ok: true, data: []};
      const resposta = await api.getCidadesPorEstado(uf);
      // The server answers 404 for a state that it doesn't know.
      return !resposta.ok && resposta.status === 404
        ? {ok: true, data: []}
        : lerOpcoes<Cidade>(valor, 'nome')(resposta);
    },
    {key: uf},
  );
}
