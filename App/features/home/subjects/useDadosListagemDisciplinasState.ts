import {useCallback, useContext, useLayoutEffect, useRef, useState} from 'react';

import type {Disciplina} from '../../../api/main/ambiente/disciplinasTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {useSend} from '../../../core/hooks/useSend';
import {navigate} from '../../../core/navigation/navigate';
import type {BottomSheetContentProps} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SheetWindowOpen} from '../../../shared/sheets/SheetWindowOpen';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';
import {FALHA_DISCIPLINA, useBuscarDisciplina} from '../../subjects/public/useBuscarDisciplina';

/** Opens the subject of a tapped row, while the sheet with the row is open. */
export function useDadosListagemDisciplinasState({toastRef, rbSheetRef}: BottomSheetContentProps) {
  const buscarDisciplina = useBuscarDisciplina();
  const [cdShortNameFetching, setCdShortNameFetching] = useState<string>();
  const isOnTop = useOnTop();
  const flAberta = useContext(SheetWindowOpen);
  const isSheetOpen = useRef(flAberta);
  useLayoutEffect(() => {
    isSheetOpen.current = flAberta;
  });

  const {send} = useSend(async (disciplina: Partial<Disciplina>) => {
    setCdShortNameFetching(disciplina.cdShortname);
    const encontrada = await buscarDisciplina(disciplina.cdShortname, disciplina);
    setCdShortNameFetching(undefined);
    return {encontrada};
  });

  const onDisciplinaPress = useCallback(
    async (disciplina: Partial<Disciplina>) => {
      const answer = await send(disciplina);
      if (!answer || !isOnTop() || !isSheetOpen.current) return;
      if (!answer.encontrada) {
        ToastUtil.mostrar({...FALHA_DISCIPLINA, config: ToastUtil.getErrorConfig, ref: toastRef});
        return;
      }
      rbSheetRef.current?.close();
      navigate('DisciplinaScreen', {disciplina: answer.encontrada});
    },
    [send, isOnTop, toastRef, rbSheetRef],
  );

  const onPendentePress = useCallback(
    () =>
      ToastUtil.mostrar({
        dsTitulo: 'Disciplina pendente',
        dsSubtitulo: 'Ainda não é possível consultar detalhes dessa disciplina.',
        config: ToastUtil.getInfoConfig,
        ref: toastRef,
      }),
    [toastRef],
  );

  return {onDisciplinaPress, onPendentePress, cdShortNameFetching};
}
