import {useState} from 'react';

import type {ItemMenuAtividades, MenuState} from '../menu/ItemMenuAtividades';
import {useEscolha} from '../screen/useEscolha';
import {tilesPresenciais} from './tilesPresenciais';

// An open sheet has gone when the next one rises.
const ESPERA = 1000;

/** The tiles of an in-person subject. Of two that are tapped one after the other the second opens. */
export const useCustomPresencialMenuState: MenuState = () => {
  const {escolherDepois} = useEscolha();
  const [atual, setAtual] = useState<ItemMenuAtividades>();
  return {
    state: {
      data: tilesPresenciais,
      componenteAtual: atual?.componente,
      propsComponenteAtual: atual?.propsComponente,
    },
    onItemPress: (item, sheet) => {
      setAtual(item);
      sheet.close();
      escolherDepois(ESPERA, sheet.open);
    },
  };
};
