import type {ComponentType} from 'react';

import type {
  BottomSheetContentProps,
  BottomSheetRef,
} from '../../../shared/sheets/SharedBottomSheetComponent';

/** What the sheet of the tiles gives to each content, beside the tile's own properties. */
export interface ConteudoAtividadeProps extends BottomSheetContentProps {
  parentBottomSheet: BottomSheetRef;
  /** Opens the sheet again with the same content. */
  onAbrirNovamente?: () => void;
}

export interface ItemMenuAtividades {
  nmItem: string;
  flAtivo: boolean;
  cdBackgroundColor: string;
  /** A name of the Material Design Icons. */
  cdIcone?: string;
  componente?: ComponentType<ConteudoAtividadeProps>;
  propsComponente?: object;
  /** Part of the screen's height that the sheet takes at the most. */
  maxHeight?: number;
  /** False: the content scrolls itself. */
  flRolagem?: boolean;
  /** In place of a sheet. */
  onPress?: () => void;
}

export interface EstadoMenuAtividades {
  /** The visible tiles. */
  data: readonly ItemMenuAtividades[];
  componenteAtual?: ItemMenuAtividades['componente'];
  propsComponenteAtual?: object;
  maxHeight?: number;
  flRolagem?: boolean;
}

/** Gives the tiles of a subject's page and answers their presses. */
export type MenuState = () => {
  state: EstadoMenuAtividades;
  onItemPress: (item: ItemMenuAtividades, sheet: BottomSheetRef) => void;
};
