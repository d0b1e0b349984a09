/*
 * Prepares what the side menu shows and does. The entries from `useMenuService` get the welcome
 * pages in front and are then narrowed by the search text. Opening an entry, copying the student's
 * number and changing the search are handed out as functions.
 */
import {useState} from 'react';

import {LampadaEad} from '@/Assets/Graphics/Menu/LampadaEad';
import {navigate} from '@/core/navigation/navigate';
import {clipboard} from '@/core/platform/phone/clipboard';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {searchKey} from '@/core/texts/accents';
import {useSharedMensagemModalProvider} from '@/shared/messages/useSharedMensagemModalProvider';
import type {MenuItem} from './MenuItem';
import {useMenuService} from './useMenuService';

const espacoCalouro: MenuItem = {
  id: 'ESPACO_CALOURO',
  title: 'Espaço calouro',
  action: 'EspacoCalouroScreen',
  iconName: 'school',
  paramsMenu: {origem: 'MENU LATERAL'},
};
const conhecaEad: MenuItem = {
  id: 'CONHECA_EAD',
  title: 'Conheça o seu EAD',
  action: 'ConhecaEadGradScreen',
  IconeSvg: LampadaEad,
};

export function useSharedMenuComponentState() {
  const {cdUsuario} = useGlobalContextService();
  const {notify} = useSharedMensagemModalProvider();
  const service = useMenuService();
  const [dsPesquisa, setSearch] = useState('');

  // The welcome pages stay outside the sorted list and so come first. Entries with
  // `flOcultarMenuLateral` are removed here even if the student is permitted to use them.
  const menus = [
    ...(service.flMostrarEspacoCalouro ? [espacoCalouro] : []),
    ...(service.flMostrarConhecaEad ? [conhecaEad] : []),
    ...service.resultadoMenusDisponiveis.filter(menu => !menu.flOcultarMenuLateral),
  ];
  // Titles go through `searchKey` as well, because the two sides match only in the same form.
  const searched = searchKey(dsPesquisa);

  return {
    menusGerais: service.menusGerais,
    /** Doesn't change while the student types a search. */
    menusKey: menus.map(({id}) => id).join(),
    menusDisponiveis: menus.filter(({title}) => searchKey(title).includes(searched)),
    dsPesquisa,
    setDsPesquisa: (text?: string) => setSearch(text ?? ''),
    // The message appears only after the clipboard has reported success. Without a student number
    // nothing is written.
    onCopiarRa: async () => {
      if (cdUsuario && (await clipboard.write(cdUsuario)))
        notify('SUCESSO!', 'R.A. copiado para área de transferência!');
    },
    onAcessarItem: ({action, paramsMenu}: MenuItem) => navigate(action, paramsMenu),
    flFetching: service.flFetchingControleServicos || service.flFetching,
  };
}
