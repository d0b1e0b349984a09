/*
 * Shows the sheet with a subject's two file options: its material and its teaching plan. The
 * subject comes from the context, and the shared options sheet opens the chosen option's component
 * as a secondary view.
 */
import type {ComponentType} from 'react';

import {lazyScreen} from '@/navigation/lazyScreen';
import type {BottomSheetContentProps} from '@/shared/sheets/SharedBottomSheetComponent';
import {
  type SecondaryViewProps,
  SharedOpcoesBottomSheetComponent,
} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {PlanoEnsino} from '../menu/conteudos';
import {useDisciplina} from '../public/DisciplinaContext';

const MaterialDisciplina = lazyScreen(() => import('./MaterialDisciplinaComponent'));

interface Props extends Partial<BottomSheetContentProps> {
  /** Null if this kind of subject has no plan. */
  planoEnsino?: ComponentType<SecondaryViewProps> | null;
}

/**
 * The default applies when `planoEnsino` is undefined, so leaving it out shows the standard plan.
 * Null skips the default, and `flHidden` then hides the second option.
 */
export default function ArquivosDisciplinaComponent({toastRef, planoEnsino = PlanoEnsino}: Props) {
  const {cdShortname} = useDisciplina();
  return (
    <SharedOpcoesBottomSheetComponent
      data={[
        {
          id: 1,
          dsLabel: 'Material da disciplina',
          cdIcone: 'folder-open-outline',
          componente: MaterialDisciplina,
        },
        {
          id: 2,
          dsLabel: 'Plano de ensino',
          cdIcone: 'file-document-outline',
          componente: planoEnsino ?? undefined,
          flHidden: !planoEnsino,
        },
      ]}
      disciplina={{cdShortname}}
      flPossuiTelaSecundaria
      toastRef={toastRef}
    />
  );
}
