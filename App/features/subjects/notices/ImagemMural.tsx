/*
 * Makes the picture of a notice a button that has dsAviso as its accessible name. The button has a
 * fixed height and its own background, so it keeps its size without a picture.
 */
import {Image, StyleSheet} from 'react-native';

import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {Colors} from '../../../theme/Colors';
import {ALTURA_AVISO} from './medidasMural';

interface Props {
  /**
   * If null or empty, only the coloured box remains, and it can still be pressed.
   */
  dsUrl?: string | null;
  dsAviso: string;
  onPress: () => void;
}

/** One picture of the notice board. */
export function ImagemMural({dsUrl, dsAviso, onPress}: Props) {
  return (
    <TouchableDebounce accessibilityLabel={dsAviso} style={styles.aviso} onPress={onPress}>
      {dsUrl ? <Image source={{uri: dsUrl}} style={styles.imagem} /> : null}
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  aviso: {height: ALTURA_AVISO, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.cello2},
  imagem: {width: '100%', height: '100%'},
});
