/*
 * Shows the options of the player in a bottom sheet, with a row that names the current speed.
 * Tapping the row brings up a second sheet with the speeds, which is rendered within the content
 * of the first. The speed comes from the context, so the row's label changes as soon as another
 * one is chosen.
 */
import {type Ref, useRef} from 'react';

import {useWait} from '@/core/hooks/useWait';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {useTemaService} from '@/theme/useTemaService';
import {LinhaDeOpcao} from './LinhaDeOpcao';
import {VelocidadePlayerBottomSheetComponent} from './VelocidadePlayerBottomSheetComponent';
import {useVelocidadePlayerContext} from './VelocidadePlayerContext';

// The sheet with the speeds may still be open from an earlier tap. After this time it has closed.
const ESPERA_MS = 1000;

export function OpcoesPlayerBottomSheetComponent({ref}: {ref: Ref<BottomSheetRef>}) {
  return (
    <SharedBottomSheetComponent
      ref={ref}
      component={Opcoes}
      maxHeight={0.9}
      bottomSheetProps={{flBorderRadius: true, animationType: 'fade'}}
    />
  );
}

function Opcoes() {
  const {colors} = useTemaService();
  const {velocidadePlayer} = useVelocidadePlayerContext();
  const velocidades = useRef<BottomSheetRef>(null);
  const wait = useWait();

  const escolherVelocidade = () => {
    velocidades.current?.close();
    // The ref is read when the time is over, not at the tap. If the options and with them the
    // inner sheet are gone by then, it is null and nothing opens.
    wait(ESPERA_MS, () => velocidades.current?.open());
  };
  return (
    <>
      <LinhaDeOpcao
        label={`Velocidade • ${velocidadePlayer.label}`}
        icone={
          <SharedIconComponent
            type="MaterialIcons"
            name="slow-motion-video"
            size={24}
            color={colors.onSurface}
          />
        }
        onPress={escolherVelocidade}
      />
      <VelocidadePlayerBottomSheetComponent ref={velocidades} closeAll={() => velocidades.current?.close()} />
    </>
  );
}
