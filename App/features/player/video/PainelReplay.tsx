/*
 * Covers the video area with a black panel that is one single button for watching the class again.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Icon} from 'react-native-paper';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';

export const PainelReplay = ({onPress}: {onPress: () => void}) => (
  <Pressable role="button" onPress={onPress} style={styles.painel}>
    <SharedTextoSpanComponent style={styles.texto}>Assistir novamente</SharedTextoSpanComponent>
    <Icon source="replay" size={moderateScale(40)} color={Colors.white} />
  </Pressable>
);

/**
 * `absoluteFill` ties the panel to its parent's four edges, so it needs no size of its own.
 */
const styles = StyleSheet.create({
  painel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: Colors.black,
  },
  texto: {color: Colors.white},
});
