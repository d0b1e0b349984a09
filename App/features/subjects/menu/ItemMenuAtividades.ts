import type {ComponentType} from 'react';

import type {BottomSheetContentProps, BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

/**
 * A tap on a tile of the subject's menu opens a sheet with the tile's `componente`. These are the properties that the
 * sheet passes to this component, in addition to the tile's `propsComponente`.
 */
export interface ConteudoAtividadeProps extends BottomSheetContentProps {
  parentBottomSheet: BottomSheetRef;
  /** Opens the sheet again with the same content, after it was closed. */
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
  /** The greatest height of the sheet, as a part of the screen's height (0 to 1). */
  maxHeight?: number;
  /** Whether the sheet scrolls the content. False if the content scrolls by itself. */
  flRolagem?: boolean;
  /** Runs when the student taps the tile. Used by tiles that open no sheet. */
  onPress?: () => void;
}

export interface EstadoMenuAtividades {
  data: readonly ItemMenuAtividades[];
  componenteAtual?: ItemMenuAtividades['componente'];
  propsComponenteAtual?: object;
  maxHeight?: number;
  flRolagem?: boolean;
}

/** A hook that gives the tiles of a subject's page and handles the taps on them. */
export type MenuState = () => {
  state: EstadoMenuAtividades;
  onItemPress: (item: ItemMenuAtividades, sheet: BottomSheetRef) => void;
};
