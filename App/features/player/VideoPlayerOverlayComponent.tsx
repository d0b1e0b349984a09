/*
 * Draws the bar over the video with the button for more options, aligned to the right. It holds no
 * state: the parent says whether the player is minimized and handles the press.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  /** The mini-player has its own button for the options. */
  isMinimizado: boolean;
  onMaisOpcoes: () => void;
}

export function VideoPlayerOverlayComponent({isMinimizado, onMaisOpcoes}: Props) {
  // Minimized, nothing is rendered at all, so no empty bar lies over the small player.
  if (isMinimizado) return null;
  return (
    <View style={styles.barra}>
      <IconButton
        icon="dots-vertical"
        size={moderateScale(30)}
        iconColor={Colors.white}
        accessibilityLabel="Mais opções"
        onPress={onMaisOpcoes}
        style={styles.opcoes}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  barra: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end'},
  opcoes: {width: 48, height: 48, margin: 0},
});
