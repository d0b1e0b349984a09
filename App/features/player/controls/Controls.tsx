/*
 * Shows the central control of the video: a spinner while it loads, otherwise one round button
 * that pauses or plays. The player's state decides the icon and the label, and the parent decides
 * what a press does.
 */
import {ActivityIndicator, Pressable, StyleSheet} from 'react-native';
import {Icon} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {PLAYER_STATES, type PlayerState} from '../state/EstadoDaAula';

interface Props {
  isLoading: boolean;
  mainColor: string;
  playerState: PlayerState;
  /**
   * Called for a press on either icon, so the parent has to tell pausing from playing.
   */
  onPause: () => void;
}

/**
 * Every state other than `PAUSED` gets the pause icon. The label below follows the same rule, and
 * the two must stay in step.
 */
const getPlayerStateIcon = (state: PlayerState) => (state === PLAYER_STATES.PAUSED ? 'play' : 'pause');

export function Controls({isLoading, mainColor, playerState, onPause}: Props) {
  if (isLoading) return <ActivityIndicator size="large" color={Colors.white} />;
  return (
    <Pressable
      role="button"
      accessibilityLabel={playerState === PLAYER_STATES.PAUSED ? 'Reproduzir' : 'Pausar'}
      onPress={onPause}
      style={[styles.botao, {backgroundColor: mainColor}]}>
      <Icon source={getPlayerStateIcon(playerState)} size={22} color={Colors.white} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  botao: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 25,
    borderColor: 'rgba(255, 255, 255, 0.5)',
  },
});
