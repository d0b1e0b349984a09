/*
 * Lists the playback speeds as a radio group in a bottom sheet, with a row to cancel beneath them.
 * A tap on a speed stores it in the context and then closes the sheet; the cancel row just closes
 * it, so the earlier speed stays in force.
 */
import type {Ref} from 'react';
import {View} from 'react-native';
import {Icon} from 'react-native-paper';

import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {useTemaService} from '@/theme/useTemaService';
import {LinhaDeOpcao} from './LinhaDeOpcao';
import {useVelocidadePlayerContext} from './VelocidadePlayerContext';
import {velocidades} from './velocidades';

interface Props {
  /** Closes only this sheet, in spite of its name. */
  closeAll: () => void;
}

export function VelocidadePlayerBottomSheetComponent({ref, closeAll}: Props & {ref: Ref<BottomSheetRef>}) {
  return (
    <SharedBottomSheetComponent
      ref={ref}
      component={Velocidades}
      componentProps={{closeAll}}
      maxHeight={0.9}
    />
  );
}

function Velocidades({closeAll}: Props) {
  const {colors} = useTemaService();
  const {velocidadePlayer, setVelocidadePlayer} = useVelocidadePlayerContext();
  return (
    <>
      <View role="radiogroup">
        {velocidades.map(velocidade => {
          // Compared by number rather than by object. At 1.5 the row '1.5x' gets the check mark,
          // and the other rows get false as their icon, which renders nothing.
          const flEscolhida = velocidade.value === velocidadePlayer.value;
          return (
            <LinhaDeOpcao
              key={velocidade.value}
              label={velocidade.label}
              icone={flEscolhida && <Icon source="check" size={24} color={colors.onSurface} />}
              flEscolhida={flEscolhida}
              onPress={() => {
                // The whole option is stored, not just its number, because the options sheet shows
                // its label.
                setVelocidadePlayer(velocidade);
                closeAll();
              }}
            />
          );
        })}
      </View>
      <SharedSeparatorComponent />
      <LinhaDeOpcao
        label="Cancelar"
        icone={<Icon source="close" size={24} color={colors.onSurface} />}
        onPress={closeAll}
      />
    </>
  );
}
