import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {Colors} from '../../../theme/Colors';
import {PLAYER_STATES, type PlayerState} from '../state/EstadoDaAula';

export interface MediaControlsProps {
  /** In seconds, as `progress`. */
  duration: number;
  progress: number;
  playerState: PlayerState;
  isLoading: boolean;
  mainColor: string;
  isFullScreen: boolean;
  /** Names the state to go to. */
  onPaused: (playerState: PlayerState) => void;
  onSeek: (seconds: number) => void;
  onFullScreen?: () => void;
  /** The toolbar's content. */
  children?: ReactNode;
}

/** The layer of controls over the video. */
export function MediaControls({playerState, onPaused, children}: MediaControlsProps) {
  const isPlaying = playerState === PLAYER_STATES.PLAYING;
  return (
    <View style={styles.camada}>
      {children}
      <IconButton
        icon={isPlaying ? 'pause' : 'play'}
        iconColor={Colors.white}
        accessibilityLabel={isPlaying ? 'Tap to Pause' : 'Tap to Play'}
        onPress={() => onPaused(isPlaying ? PLAYER_STATES.PAUSED : PLAYER_STATES.PLAYING)}
      />
    </View>
  );
}

const styles = StyleSheet.create({camada: StyleSheet.absoluteFill});
