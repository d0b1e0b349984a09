/*
 * Supplies the press handlers for the subject list in the sheet. An ordinary subject is looked up
 * by its short name and, once opened, closes the sheet; a pending one only brings up a message.
 */
import {useCallback} from 'react';

import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {useAbrirDisciplina} from '@/features/subjects/public/useAbrirDisciplina';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {useSheetOnTop} from '@/shared/sheets/useSheetOnTop';
import {ToastUtil} from '@/shared/toasts/ToastUtil';

export function useDadosListagemDisciplinasState({toastRef, rbSheetRef}: BottomSheetContentProps) {
  // Handed to the look-up so that a subject whose answer arrives while the sheet is closing
  // doesn't open any more.
  const podeAbrir = useSheetOnTop();
  const {abrirPorShortname, cdShortnameBuscando} = useAbrirDisciplina({
    flExigeTemplate: true,
    toastRef,
    podeAbrir,
  });

  const onDisciplinaPress = useCallback(
    async (disciplina: Partial<Disciplina>) => {
      // One look-up at a time: further presses are ignored until it ends.
      if (cdShortnameBuscando) return;
      // The sheet stays open when nothing was opened, so another subject can be chosen.
      if (await abrirPorShortname(disciplina.cdShortname, disciplina)) rbSheetRef.current?.close();
    },
    [abrirPorShortname, cdShortnameBuscando, rbSheetRef],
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

  return {onDisciplinaPress, onPendentePress, cdShortnameBuscando};
}
