import {useState} from 'react';

import {useWait} from '@/core/hooks/useWait';
import type {ItemMenuAtividades, MenuState} from '../menu/ItemMenuAtividades';
import {tilesPresenciais} from './tilesPresenciais';

// In milliseconds, so that the sheet of the tile tapped before has time to close.
const ESPERA = 1000;

export const useCustomPresencialMenuState: MenuState = () => {
  const wait = useWait();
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
      wait(ESPERA, sheet.open);
    },
  };
};
