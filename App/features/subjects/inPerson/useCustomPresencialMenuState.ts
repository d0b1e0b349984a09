import {useState} from 'react';

import type {ItemMenuAtividades, MenuState} from '../menu/ItemMenuAtividades';
import {useEscolha} from '../screen/useEscolha';
import {tilesPresenciais} from './tilesPresenciais';

// Wait in milliseconds before the next sheet opens. A sheet that was open has closed by then.
const ESPERA = 1000;

/**
 * The tiles of an in-person subject. If the student taps two tiles quickly one after the other, only the second
 * opens.
 */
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
