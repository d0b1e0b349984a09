/*
 * Feeds the subject's module to the menu and remembers the pressed tile; an unknown or missing
 * template gives an empty menu.
 */
import {useState} from 'react';

import type {ItemMenuAtividades, MenuState} from '../menu/ItemMenuAtividades';
import {useDisciplina} from '../public/DisciplinaContext';
import {verConteudo} from '../screen/useDisciplinaLogState';
import {conteudosVyra} from './conteudosVyra';

export const useCustomVyraMenuState: MenuState = () => {
  const {dsCaminhoTemplate} = useDisciplina();
  // Holds the whole item, since React would call a bare `componente` function as a state updater.
  const [atual, setAtual] = useState<ItemMenuAtividades>();
  return {
    state: {
      data: conteudosVyra[dsCaminhoTemplate ?? '']?.().titulos ?? [],
      componenteAtual: atual?.componente,
      flRolagem: atual?.flRolagem,
    },
    onItemPress: (item, sheet) => {
      verConteudo(item.nmItem);
      setAtual(item);
      sheet.open();
    },
  };
};
