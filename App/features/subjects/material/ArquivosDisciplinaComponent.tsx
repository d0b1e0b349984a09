import {lazyScreen} from '../../../navigation/lazyScreen';
import type {BottomSheetContentProps} from '../../../shared/sheets/SharedBottomSheetComponent';
import {SharedOpcoesBottomSheetComponent} from '../../../shared/sheets/SharedOpcoesBottomSheetComponent';
import {PlanoEnsino} from '../menu/conteudos';
import {useDisciplina} from '../public/DisciplinaContext';

const opcoes = [
  {
    id: 1,
    dsLabel: 'Material da disciplina',
    cdIcone: 'folder-open-outline',
    componente: lazyScreen(() => import('./MaterialDisciplinaComponent')),
  },
  {id: 2, dsLabel: 'Plano de ensino', cdIcone: 'file-document-outline', componente: PlanoEnsino},
];

/** The choice between the two kinds of files of a subject; each opens in its place. */
export default function ArquivosDisciplinaComponent({toastRef}: Partial<BottomSheetContentProps>) {
  const {cdShortname} = useDisciplina();
  return (
    <SharedOpcoesBottomSheetComponent
      data={opcoes}
      disciplina={{cdShortname}}
      flPossuiTelaSecundaria
      toastRef={toastRef}
    />
  );
}
