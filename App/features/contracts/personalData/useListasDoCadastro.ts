/*
 * Loads the options for the form's choice fields. The lists of cities follow the country and state
 * chosen in the form, once for the birthplace and once for the residence; the others don't depend
 * on the answers.
 */
import type {CorRaca, NecessidadeEspecial, TipoEnsinoMedio} from '@/api/main/lyceum/cadastroTypes';
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {lerOpcoes} from '../forms/opcoes';
import {isBrasil, useCidades, useEstados, usePaises} from '../forms/useLugares';
import {texto} from '../forms/valores';
import type {Formulario} from './cadastro';

export function useListasDoCadastro({paisNascimento, ufNascimento, pais, uf}: Formulario) {
  const api = mainApi();
  // Outside Brazil no state is passed on, so one left over from an earlier answer can't bring up
  // its cities.
  return {
    estados: useEstados(),
    paises: usePaises('pais'),
    cidadesNascimento: useCidades(isBrasil(paisNascimento) ? texto(ufNascimento) : '', 'municipio'),
    cidadesResidencia: useCidades(isBrasil(pais) ? texto(uf) : '', 'municipio'),
    tiposDeEscola: useLoad(() =>
      api.getListaEnsinoMedio().then(lerOpcoes<TipoEnsinoMedio>('tipoFomacaoEnsinoMedio')),
    ),
    necessidades: useLoad(() =>
      api.getListaNecessidadesEspeciais().then(lerOpcoes<NecessidadeEspecial>('item', 'tipoNecessidade')),
    ),
    coresRacas: useLoad(() => api.getListaCorRaca().then(lerOpcoes<CorRaca>('corRaca'))),
  };
}
