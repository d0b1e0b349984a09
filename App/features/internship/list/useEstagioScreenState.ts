import {useRef} from 'react';

import type {EstagioAluno} from '../../../api/main/ambiente/estagioTypes';
import type {SharedToggleHandle} from '../../../shared/buttons/SharedToggleComponent';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {useEstagioContext} from '../EstagioProvider';

export function useEstagioScreenState() {
  const {estagios, dadosListagem, indexAbaAtiva, setIndexAbaAtiva, ...context} = useEstagioContext();
  const toggle = useRef<SharedToggleHandle>(null);
  const folha = useRef<BottomSheetRef>(null);

  /** Loads the list again and shows one of its tabs. */
  const buscarDados = (aba = 0) => {
    toggle.current?.handleToggle(aba);
    return estagios.fetch();
  };
  const {flFetching, flFalhou} = estagios;
  return {
    /** Cards of an older load show neither during the next one nor after its failure. */
    carga: {
      ...estagios,
      data: flFetching || flFalhou ? undefined : dadosListagem,
      fetch: () => buscarDados(),
    },
    /** Pulling the list down shows its indicator for as long as the load takes. */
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
