import {useState} from 'react';

import type {ItemMenuAtividades, MenuState} from '../menu/ItemMenuAtividades';
import {useEscolha} from '../screen/useEscolha';
import {tilesPresenciais} from './tilesPresenciais';

// How long the app waits, in milliseconds, before it opens the sheet of the tapped tile. A sheet that is still open
// needs this time to close.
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
