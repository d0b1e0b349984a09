import type {ComponentType} from 'react';

import type {BottomSheetContentProps, BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';

export interface ConteudoAtividadeProps extends BottomSheetContentProps {
  parentBottomSheet: BottomSheetRef;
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
  /** The sheet's greatest height, as a part of the screen's (0 to 1). */
  maxHeight?: number;
  /** False if the content scrolls by itself. */
  flRolagem?: boolean;
  /** Runs instead of opening the sheet. */
  onPress?: () => void;
}

interface EstadoMenuAtividades {
  data: readonly ItemMenuAtividades[];
  componenteAtual?: ItemMenuAtividades['componente'];
  propsComponenteAtual?: object;
  maxHeight?: number;
  flRolagem?: boolean;
}

export type MenuState = () => {
  state: EstadoMenuAtividades;
  onItemPress: (item: ItemMenuAtividades, sheet: BottomSheetRef) => void;
};
