/*
 * Joins the internship context to the refs of the tab toggle and the bottom sheet, and shapes the
 * result for the list screen. Both load states refetch through `buscarDados`, which moves the
 * toggle to a tab before it asks for the data.
 */
import {useRef} from 'react';

import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import type {SharedToggleHandle} from '@/shared/buttons/SharedToggleComponent';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useEstagioContext} from '../EstagioProvider';

export function useEstagioScreenState() {
  const {estagios, dadosListagem, indexAbaAtiva, setIndexAbaAtiva, ...context} = useEstagioContext();
  const toggle = useRef<SharedToggleHandle>(null);
  const folha = useRef<BottomSheetRef>(null);

  const buscarDados = (aba = 0) => {
    toggle.current?.handleToggle(aba);
    return estagios.fetch();
  };
  // While a fetch runs or after it failed, `carga` carries no list, whereas `puxar` keeps what
  // `estagios` holds.
  const {flFetching, hasFailed} = estagios;
  return {
    carga: {
      ...estagios,
      data: flFetching || hasFailed ? undefined : dadosListagem,
      // Wrapped so that no argument from the caller can arrive as `aba`: a refetch goes to tab 0.
      fetch: () => buscarDados(),
    },
    puxar: {...estagios, fetch: () => buscarDados()},
    indexAbaAtiva,
    onChangeAbaAtiva: setIndexAbaAtiva,
    estagioSelecionado: context.estagioSelecionado,
    onEstagioPress: (estagio: EstagioAluno) => {
      context.setEstagioSelecionado(estagio);
      folha.current?.open();
    },
    buscarDados,
    toggle,
    folha,
  };
}
