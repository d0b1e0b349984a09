import {type Ref} from 'react';

import {BottomSheetModal, type BottomSheetRef} from '../../../shared/sheets/BottomSheetModal';
import {SharedTextoSpanComponent} from '../../../shared/texts/SharedTextoSpanComponent';
import {useVelocidadePlayerContext} from './VelocidadePlayerContext';

/** The player's options, today only the speed. */
export function OpcoesPlayerBottomSheetComponent({ref}: {ref?: Ref<BottomSheetRef>}) {
  const {velocidadePlayer} = useVelocidadePlayerContext();
  return (
    <BottomSheetModal ref={ref}>
      <SharedTextoSpanComponent>{`Velocidade • ${velocidadePlayer.label}`}</SharedTextoSpanComponent>
    </BottomSheetModal>
  );
}
