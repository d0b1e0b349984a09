/*
 * Prepares the Cartavia screen: it loads the student's profile for the current course and builds
 * the options with the component that each one opens.
 */
import {mainApi} from '@/api/main/MainApi';
import {useLoad} from '@/core/hooks/useLoad';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {usePermissoes} from '@/shared/access/usePermissoes';
import type {OpcaoBottomSheet} from '@/shared/sheets/SharedOpcoesBottomSheetComponent';
import {AcompanhamentoComponent} from './AcompanhamentoComponent';
import {MaterialEstudoComponent} from './MaterialEstudoComponent';
import {buscarPerfil} from './perfil';

export function useCartaviaScreenState() {
  const api = mainApi();
  // With an empty code, buscarPerfil can succeed only if the group settles the profile.
  const {cdCurso = ''} = useGlobalContextService();
  const {isAllowed} = usePermissoes();
  // The profile depends on the course, so the course is also the load's key.
  const carga = useLoad(() => buscarPerfil(api, cdCurso), {key: cdCurso});

  // An option without permission stays in the list, marked by flHidden.
  const opcoes: OpcaoBottomSheet[] = [
    {id: 1, dsLabel: 'Livros Enviados', cdIcone: 'book-open-outline', componente: MaterialEstudoComponent},
    {
      id: 2,
      dsLabel: 'Acompanhamento',
      cdIcone: 'clock-outline',
      flHidden: !isAllowed('MENU_LATERAL_ALUNO_CARTAVIA_ACOMPANHAMENTO'),
      componente: AcompanhamentoComponent,
    },
  ];
  return {carga, opcoes};
}
