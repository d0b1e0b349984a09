/*
 * Keeps the active tab and the handles of the two sheets that belong to tabs. Pressing such a tab
 * opens its sheet, and closing a sheet makes 'inscricao' active again before the caller's callback
 * runs.
 */
import {useRef, useState} from 'react';

import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

export type Aba = 'inscricao' | 'meuCurso' | 'bonus';

export function useMenuDaInscricao(aoFecharFolha: () => void) {
  const meuCursoRef = useRef<BottomSheetRef>(null);
  const bonusRef = useRef<BottomSheetRef>(null);
  const [abaAtiva, setAbaAtiva] = useState<Aba>('inscricao');

  return {
    abaAtiva,
    meuCursoRef,
    bonusRef,
    // 'inscricao' has no sheet, so pressing it just changes the tab.
    onAbaPress: (aba: Aba) => {
      if (aba === 'meuCurso') meuCursoRef.current?.open();
      if (aba === 'bonus') bonusRef.current?.open();
      setAbaAtiva(aba);
    },
    onFecharFolha: () => {
      setAbaAtiva('inscricao');
      aoFecharFolha();
    },
  };
}
