import {useCallback, useMemo, useRef, useState} from 'react';

import {useReloadAfterSave} from '../../../core/hooks/useReloadAfterSave';
import {useSend} from '../../../core/hooks/useSend';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {useDisciplinasState} from '../../subjects/public/useDisciplinasState';
import {type CategoriaDisciplinas, type CodigoCategoria, montarCategorias} from './categorias';
import type {EntradaDisciplina} from './entradaDisciplina';

export function useSharedGridCategoriasDisciplinasComponentState() {
  const disciplinas = useDisciplinasState();
  const {fetchingDisciplinas, fetchingDisciplinasPendentes, disciplinasSub, disciplinasQualificacao} =
    disciplinas;
  const recarregar = useSend(disciplinas.buscarDisciplinasMatriculadasCursadas);
  const recarregarPendentes = useSend(disciplinas.buscarDisciplinasPendentes);
  const reler = () =>
    Promise.all([
      disciplinas.relerDisciplinasMatriculadasCursadas(),
      disciplinas.relerDisciplinasPendentes(),
    ]);
  useReloadAfterSave({fetch: reler, refresh: reler});
  const disciplinasBottomSheetRef = useRef<BottomSheetRef>(null);
  const [categoriaAberta, setCategoriaAberta] = useState<CategoriaDisciplinas>();

  const onItemPress = useCallback((categoria: CategoriaDisciplinas) => {
    setCategoriaAberta(categoria);
    disciplinasBottomSheetRef.current?.open();
  }, []);

  const listas: Record<CodigoCategoria, readonly EntradaDisciplina[] | undefined> = {
    MATRICULADAS: disciplinas.disciplinasMatriculadas,
    CURSADAS: disciplinas.disciplinasCursadas,
    PENDENTES: disciplinas.disciplinasPendentes,
    OUTROS: disciplinas.outrosAmbientes,
    PROFICIENCIA: disciplinas.cursosProficiencia,
    SUB: disciplinasSub,
    QUALI: disciplinasQualificacao,
  };

  /** For the tile. A list that never came isn't an empty one. */
  const dsQuantidade = ({cdItem}: CategoriaDisciplinas): string => {
    const quantidade = listas[cdItem]?.length ?? 0;
    const lidas = cdItem === 'PENDENTES' ? disciplinas.disciplinasPendentes : disciplinas.disciplinas;
    return quantidade || lidas ? `${quantidade} disciplinas` : 'não carregou';
  };

  /** What the open sheet shows: it takes a list over as soon as that comes. */
  const disciplinasSelecionadas = categoriaAberta && {
    tipo: categoriaAberta,
    data: listas[categoriaAberta.cdItem] ?? [],
    ...(categoriaAberta.cdItem === 'PENDENTES'
      ? {
          flFetching: Boolean(fetchingDisciplinasPendentes) || recarregarPendentes.flEnviando,
          flFalhou: !disciplinas.disciplinasPendentes,
          onRecarregar: recarregarPendentes.send,
        }
      : {
          flFetching: Boolean(fetchingDisciplinas) || recarregar.flEnviando,
          flFalhou: !disciplinas.disciplinas,
          onRecarregar: recarregar.send,
        }),
  };

  const flSub = Boolean(disciplinasSub?.length);
  const flQualificacao = Boolean(disciplinasQualificacao?.length);
  return {
    categorias: useMemo(() => montarCategorias(flSub, flQualificacao), [flSub, flQualificacao]),
    flCarregando: Boolean(fetchingDisciplinas || fetchingDisciplinasPendentes),
    dsQuantidade,
    onItemPress,
    disciplinasBottomSheetRef,
    disciplinasSelecionadas,
  };
}
