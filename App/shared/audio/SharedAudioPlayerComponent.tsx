/*
 * Shows a black bar with the play time, a slider and one button that switches between play and
 * pause. `useSharedAudioPlayerComponentState` owns the player and returns its state and commands,
 * and `useSliderPosition` turns slider events into calls of `seekTo`. The outer component decides
 * through its `key` when the inner bar is replaced, which matters because the hook creates a
 * player only on mounting.
 */
import Slider from '@react-native-community/slider';
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {SharedIconComponent} from '../buttons/SharedIconComponent';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedEspacoHorizontalComponent} from '../texts/SharedEspacoHorizontalComponent';
import {SharedTextoCaptionComponent} from '../texts/SharedTextoCaptionComponent';
import {formatPlayTime} from './formatPlayTime';
import {useSharedAudioPlayerComponentState} from './useSharedAudioPlayerComponentState';
import {useSliderPosition} from './useSliderPosition';

interface Props {
  /**
   * Without an address no player is created: the length stays 0, the slider is disabled and a
   * press on play does nothing. When the address arrives, the key changes and the bar starts
   * afresh with a player.
   */
  dadosAudio?: {url?: string};
}

export function SharedAudioPlayerComponent({dadosAudio}: Props) {
  // For example, `a.mp3?assinatura=1` and `a.mp3?assinatura=2` share the key `a.mp3`, so the bar
  // keeps its player and the hook receives the new address as a changed argument.
  const url = dadosAudio?.url;
  // Without the signature after the "?", which the server renews: a new key would restart the player.
  return <PlayerBar key={url?.split('?')[0]} url={url} />;
}

function PlayerBar({url}: {url?: string}) {
  const {state, play, pause, seekTo} = useSharedAudioPlayerComponentState(url);
  const {total, elapsed, isPlaying} = state;
  // No slide handler is passed, so the time text doesn't follow the finger; the sound jumps once,
  // on release.
  const sliderHandlers = useSliderPosition(seekTo);
  return (
    <View style={styles.bar}>
      <SharedTextoCaptionComponent style={styles.time}>
        {`${formatPlayTime(elapsed)} / ${formatPlayTime(total)}`}
      </SharedTextoCaptionComponent>
      <SharedEspacoHorizontalComponent />
      <Slider
        accessibilityLabel="Posição do áudio"
        style={styles.slider}
        minimumValue={0}
        // The native slider divides by it, so it must not be 0 while the sound's length is unknown.
        maximumValue={total || 1}
        disabled={!total}
        step={1}
        value={elapsed}
        thumbTintColor={Colors.white}
        minimumTrackTintColor={Colors.white}
        maximumTrackTintColor={Colors.white}
        {...sliderHandlers}
      />
      <SharedEspacoHorizontalComponent />
      <TouchableDebounce
        accessibilityLabel={isPlaying ? 'Pausar' : 'Reproduzir'}
        style={styles.button}
        onPress={isPlaying ? pause : play}>
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name={isPlaying ? 'pause' : 'play'}
          size={25}
          color={Colors.white}
        />
      </TouchableDebounce>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: Colors.black,
  },
  // The bar is black in the light appearance, too.
  time: {color: Colors.dark.caption},
  slider: {flex: 1, height: 48},
  button: {minWidth: 48, alignItems: 'center'},
});
