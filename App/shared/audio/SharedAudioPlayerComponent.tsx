import Slider from '@react-native-community/slider';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../theme/Colors';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedEspacoHorizontalComponent} from '../texts/SharedEspacoHorizontalComponent';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {tempoDoSom} from './tempoDoSom';
import {usePosicaoDoSlider} from './usePosicaoDoSlider';
import {useSharedAudioPlayerComponentState} from './useSharedAudioPlayerComponentState';

interface Props {
  dadosAudio?: {url?: string};
}

/** A bar that plays one sound from an address. */
export function SharedAudioPlayerComponent({dadosAudio}: Props) {
  const url = dadosAudio?.url;
  // Signed anew, an address names the same sound.
  return <Barra key={url?.split('?')[0]} url={url} />;
}

function Barra({url}: {url?: string}) {
  const {state, tocar, pausar, irPara} = useSharedAudioPlayerComponentState(url);
  const {total, decorrido, flTocando} = state;
  const posicao = usePosicaoDoSlider(irPara);
  return (
    <View style={styles.barra}>
      <SharedTextoCaptionComponent style={styles.tempo}>
        {`${tempoDoSom(decorrido)} / ${tempoDoSom(total)}`}
      </SharedTextoCaptionComponent>
      <SharedEspacoHorizontalComponent />
      <Slider
        accessibilityLabel="Posição do áudio"
        style={styles.posicao}
        minimumValue={0}
        // Without a range of its own the native slider divides by zero.
        maximumValue={total || 1}
        disabled={!total}
        step={1}
        value={decorrido}
        thumbTintColor={Colors.white}
        minimumTrackTintColor={Colors.white}
        maximumTrackTintColor={Colors.white}
        {...posicao}
      />
      <SharedEspacoHorizontalComponent />
      <TouchableDebounce
        accessibilityLabel={flTocando ? 'Pausar' : 'Reproduzir'}
        style={styles.botao}
        onPress={flTocando ? pausar : tocar}>
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name={flTocando ? 'pause' : 'play'}
          size={25}
          color={Colors.white}
        />
      </TouchableDebounce>
    </View>
  );
}

const styles = StyleSheet.create({
  barra: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: Colors.black,
  },
  // The ground is black in the light scheme, too.
  tempo: {color: Colors.dark.caption},
  posicao: {flex: 1, height: 48},
  botao: {minWidth: 48, alignItems: 'center'},
});
