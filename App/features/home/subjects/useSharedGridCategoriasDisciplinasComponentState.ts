/*
 * Joins the loaded subject lists with the choice of the open category. It decides which tiles
 * exist, what count each shows and what the sheet receives. Two loads lie behind it, one for
 * pending subjects and one for the rest, and a save elsewhere refreshes both. Only the chosen
 * category is kept as state; its entries are looked up anew on each render.
 */
import {useCallback, useMemo, useRef, useState} from 'react';

import {useReloadAfterSave} from '@/core/hooks/useReloadAfterSave';
import {useDisciplinasState} from '@/features/subjects/public/useDisciplinasState';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {type CategoriaDisciplinas, type CodigoCategoria, montarCategorias} from './categorias';
import type {EntradaDisciplina} from './entradaDisciplina';

export function useSharedGridCategoriasDisciplinasComponentState() {
  const {disciplinas, pendentes, disciplinasSub, disciplinasQualificacao, ...separadas} =
    useDisciplinasState();
  const reler = () => Promise.all([disciplinas.refresh(), pendentes.refresh()]);
  useReloadAfterSave({fetch: reler, refresh: reler});
  const disciplinasBottomSheetRef = useRef<BottomSheetRef>(null);
  const [categoriaAberta, setCategoriaAberta] = useState<CategoriaDisciplinas>();

  // Has no dependencies and so stays the same function, which lets the memoised tiles skip
  // renders.
  const onItemPress = useCallback((categoria: CategoriaDisciplinas) => {
    setCategoriaAberta(categoria);
    disciplinasBottomSheetRef.current?.open();
  }, []);

  // Undefined stands for a list that isn't there yet, which is different from an empty one.
  const listas: Record<CodigoCategoria, readonly EntradaDisciplina[] | undefined> = {
    MATRICULADAS: separadas.disciplinasMatriculadas,
    CURSADAS: separadas.disciplinasCursadas,
    PENDENTES: pendentes.data,
    OUTROS: separadas.outrosAmbientes,
    PROFICIENCIA: separadas.cursosProficiencia,
    SUB: disciplinasSub,
    QUALI: disciplinasQualificacao,
  };

  // The load that answers for a category's failure and reload; only pending subjects have their
  // own.
  const cargaDe = ({cdItem}: CategoriaDisciplinas) => (cdItem === 'PENDENTES' ? pendentes : disciplinas);

  const dsQuantidade = (categoria: CategoriaDisciplinas): string => {
    const quantidade = listas[categoria.cdItem]?.length ?? 0;
    // A count of 0 is shown only if the load has data: an empty answer reads "0 disciplinas", no
    // answer reads "não carregou". Entries that are present count even without it.
    return quantidade || cargaDe(categoria).data ? `${quantidade} disciplinas` : 'não carregou';
  };

  // From the current lists, so that subjects which are still loading appear in the open sheet.
  const disciplinasSelecionadas = categoriaAberta && {
    tipo: categoriaAberta,
    data: listas[categoriaAberta.cdItem] ?? [],
    carga: cargaDe(categoriaAberta),
  };

  // These two tiles exist only while their lists have entries.
  const flSub = Boolean(disciplinasSub?.length);
  const flQualificacao = Boolean(disciplinasQualificacao?.length);
  // Depending on the two flags rather than the lists keeps the array unchanged when only the
  // counts change.
  return {
    categorias: useMemo(() => montarCategorias(flSub, flQualificacao), [flSub, flQualificacao]),
    flCarregando: disciplinas.flFetching || pendentes.flFetching,
    dsQuantidade,
    onItemPress,
    disciplinasBottomSheetRef,
    disciplinasSelecionadas,
  };
}
