/*
 * Lays the controls over the video: a bar for the parent's children, the play button and the
 * slider. `useControlesVisiveis` decides when they are seen, and this component tells it about
 * each pause and play before passing them on to the parent. A drag on the slider pauses the video,
 * and letting go plays it and then seeks. A tap outside the inner controls toggles them.
 */
import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {device} from '@/core/platform/phone/device';
import {moderateScale} from '@/theme/moderateScale';
import {PLAYER_STATES, type PlayerState} from '../state/EstadoDaAula';
import {Controls} from './Controls';
import {SliderComponent} from './SliderComponent';
import {useControlesVisiveis} from './useControlesVisiveis';

interface MediaControlsProps {
  /** In seconds, as `progress`. 0 while it is unknown. */
  duration: number;
  progress: number;
  playerState: PlayerState;
  isLoading: boolean;
  mainColor: string;
  isFullScreen: boolean;
  /** In spite of its name also called to play. */
  onPaused: (state: PlayerState) => void;
  onSeek: (seconds: number) => void;
  /**
   * Without it the slider's row has no full screen button.
   */
  onFullScreen?: () => void;
  children?: ReactNode;
}

export function MediaControls({
  duration,
  progress,
  playerState,
  isLoading,
  mainColor,
  isFullScreen,
  onPaused,
  onSeek,
  onFullScreen,
  children,
}: MediaControlsProps) {
  const {flVisivel, opacidade, alternar, manter, ocultarDepois} = useControlesVisiveis(
    isLoading,
    playerState === PLAYER_STATES.PAUSED,
  );

  // `manter` runs first and stops the timer for hiding, so that the controls of a paused video
  // stay.
  const pausar = () => {
    manter();
    onPaused(PLAYER_STATES.PAUSED);
  };
  // Starts the delay for hiding anew, so the controls remain for five seconds after the press.
  const tocar = () => {
    ocultarDepois();
    onPaused(PLAYER_STATES.PLAYING);
  };

  // The box stays mounted while the controls are hidden, so a tap can bring them back, but the
  // controls themselves are unmounted and can't be pressed unseen. `accessible={false}` keeps the
  // box from being one single element for a screen reader, which would hide the buttons in it.
  return (
    <Pressable
      testID="controles-do-video"
      accessible={false}
      tabIndex={-1}
      onPress={alternar}
      style={styles.caixa}>
      <Animated.View style={[styles.camada, opacidade]}>
        {flVisivel && (
          <View style={[styles.coluna, isFullScreen && styles.colunaTelaCheia]}>
            <View style={styles.barra}>{children}</View>
            <View style={styles.centro}>
              <Controls
                isLoading={isLoading}
                mainColor={mainColor}
                playerState={playerState}
                onPause={playerState === PLAYER_STATES.PLAYING ? pausar : tocar}
              />
            </View>
            <View style={styles.vao} />
            <View
              style={[
                styles.base,
                isFullScreen && styles.baseTelaCheia,
                isFullScreen && device.facts().isTablet && styles.baseTablet,
              ]}>
              <SliderComponent
                progress={progress}
                duration={duration}
                mainColor={mainColor}
                onDeslizar={() => {
                  // A drag may report more than once. The check lets the first report pause the
                  // video, and a video that was already paused gets no second pause.
                  if (playerState !== PLAYER_STATES.PAUSED) pausar();
                }}
                onSoltar={seconds => {
                  // Letting go plays the video even if it was paused before the drag. The tests
                  // fix this order, with the seek as the last call.
                  tocar();
                  onSeek(seconds);
                }}
                onFullScreen={onFullScreen}
              />
            </View>
          </View>
        )}
      </Animated.View>
    </Pressable>
  );
}

/**
 * The heights of the column add up to the whole: 30% bar, 30% centre, 10% gap and 30% base. A
 * change to one has to be balanced in another.
 */
const styles = StyleSheet.create({
  caixa: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  camada: {flex: 1, alignItems: 'center', backgroundColor: 'rgba(45, 59, 62, 0.4)'},
  coluna: {flex: 1, width: '100%'},
  colunaTelaCheia: {width: '95%', marginTop: 40},
  barra: {height: '30%'},
  centro: {height: '30%', alignItems: 'center', justifyContent: 'center'},
  vao: {height: '10%'},
  base: {height: '30%', justifyContent: 'flex-end'},
  baseTelaCheia: {justifyContent: 'flex-start'},
  baseTablet: {top: moderateScale(50)},
});
