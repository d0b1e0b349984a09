/*
 * Draws the line under the video: elapsed and total time, the slider and, if wanted, the full
 * screen button. `useSliderPosition` turns the slider's events into `onDeslizar` during a drag and
 * `onSoltar` at its end. The slider's gesture is tied to the drag of the whole player through
 * `ArrastoContext`, so that moving the thumb doesn't move the player.
 */
import Slider from '@react-native-community/slider';
import {use} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureDetector, useNativeGesture} from 'react-native-gesture-handler';
import {IconButton} from 'react-native-paper';

import {useSliderPosition} from '@/shared/audio/useSliderPosition';
import {SharedEspacoVerticalComponent} from '@/shared/texts/SharedEspacoVerticalComponent';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {ArrastoContext} from './ArrastoContext';
import {humanizeVideoDuration} from './humanizeVideoDuration';

interface Props {
  progress: number;
  duration: number;
  mainColor: string;
  onDeslizar: () => void;
  onSoltar: (seconds: number) => void;
  onFullScreen?: () => void;
}

export function SliderComponent({progress, duration, mainColor, onDeslizar, onSoltar, onFullScreen}: Props) {
  // Undefined outside a provider, where there is no player drag to block.
  const arrasto = use(ArrastoContext);
  // Starts with the touch and can't be interrupted by other gestures, while `block` makes the drag
  // of the player wait for it.
  const deslize = useNativeGesture({
    shouldActivateOnStart: true,
    disallowInterruption: true,
    // The student can go on dragging even if the finger leaves the line of the slider.
    shouldCancelWhenOutside: false,
    block: arrasto,
  });
  // Whole seconds, to match the step of 1. A duration of 120.7 gives a maximum of 120, while 0.6
  // gives 0, which disables the slider and sets its maximum to 1.
  const total = Math.floor(duration);
  // The callback for letting go comes first, the one for dragging second. The result is spread
  // last on the slider, so it wins over a prop of the same name set above it, such as `value`.
  const posicao = useSliderPosition(onSoltar, onDeslizar);
  return (
    <View style={styles.linha}>
      <View style={styles.posicao}>
        {/* Without a video the times would take the room of the button "clique para tentar novamente". */}
        {(duration > 0 || progress > 0) && (
          <View style={styles.tempos}>
            <Tempo seconds={progress} />
            <Tempo seconds={duration} />
          </View>
        )}
        <SharedEspacoVerticalComponent />
        <GestureDetector gesture={deslize}>
          <Slider
            accessibilityLabel="Posição do vídeo"
            style={styles.slider}
            minimumValue={0}
            // The native slider would divide by a maximum of 0.
            maximumValue={total || 1}
            disabled={!total}
            step={1}
            value={Math.floor(progress)}
            thumbTintColor={Colors.white}
            minimumTrackTintColor={mainColor}
            maximumTrackTintColor={Colors.white}
            {...posicao}
          />
        </GestureDetector>
      </View>
      {onFullScreen && (
        <IconButton
          icon="fullscreen"
          size={28}
          iconColor={Colors.white}
          accessibilityLabel="Tela cheia"
          onPress={onFullScreen}
          style={styles.telaCheia}
        />
      )}
    </View>
  );
}

/**
 * Both times use the same format, each by its own length: at 65 of 3600 seconds the row reads
 * "01:05" and "01:00:00".
 */
const Tempo = ({seconds}: {seconds: number}) => (
  <SharedTextoCaptionComponent style={styles.tempo}>
    {humanizeVideoDuration(seconds)}
  </SharedTextoCaptionComponent>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'flex-end'},
  posicao: {flex: 1, paddingLeft: 12},
  tempos: {flexDirection: 'row', justifyContent: 'space-between'},
  tempo: {color: Colors.white, fontSize: moderateScale(Fonts.size.small)},
  slider: {height: 40},
  telaCheia: {width: 48, height: 48, margin: 0},
});
