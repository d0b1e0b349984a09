/*
 * Pairs a menu row with the bottom sheet it opens. Through `cobrir` the parent learns when this
 * sheet covers it: true on the press, false on the close.
 */
import {type ComponentType, useRef} from 'react';

import {
  type BottomSheetContentProps,
  type BottomSheetRef,
  SharedBottomSheetComponent,
} from '@/shared/sheets/SharedBottomSheetComponent';
import {LinhaDoMenu} from './LinhaDoMenu';
import type {PropsDaFolha} from './propsDaFolha';

interface Props extends PropsDaFolha {
  dsTitulo: string;
  dsLegenda: string;
  component: ComponentType<PropsDaFolha & BottomSheetContentProps>;
  cobrir: (flAberta: boolean) => void;
}

/**
 * The rest in `props`, which is `estagio` and `flEstagioObrigatorio`, goes on to the sheet's
 * content.
 */
export function EntradaComFolha({dsTitulo, dsLegenda, component, cobrir, ...props}: Props) {
  const folha = useRef<BottomSheetRef>(null);
  const abrir = () => {
    // Comes before the opening, so that a position arriving meanwhile already finds the menu
    // covered.
    cobrir(true);
    folha.current?.open();
  };
  return (
    <>
      <LinhaDoMenu dsTitulo={dsTitulo} dsLegenda={dsLegenda} onPress={abrir} />
      <SharedBottomSheetComponent
        ref={folha}
        component={component}
        componentProps={props}
        bottomSheetProps={{flBorderRadius: true, onClose: () => cobrir(false)}}
      />
    </>
  );
}
