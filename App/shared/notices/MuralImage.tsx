/*
 * Draws one notice as a button, with its picture or, if there is none or it can't be loaded, its
 * title as text.
 */
import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';

import {Colors} from '@/theme/Colors';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoH5Component} from '../texts/SharedTextoH5Component';
import {AVISO_HEIGHT} from './muralSizes';

interface Props {
  dsUrl?: string | null;
  /**
   * Read out as the button's label, and shown if both the picture and the title are missing.
   */
  dsAviso: string;
  dsTitulo?: string | null;
  onPress: () => void;
}

export function MuralImage({dsUrl, dsAviso, dsTitulo, onPress}: Props) {
  // Keeps the address that failed instead of a flag, so that a new `dsUrl` gets its own try
  // without a reset.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  return (
    <TouchableDebounce accessibilityLabel={dsAviso} style={styles.aviso} onPress={onPress}>
      {dsUrl && dsUrl !== brokenUrl ? (
        <Image source={{uri: dsUrl}} style={styles.image} onError={() => setBrokenUrl(dsUrl)} />
      ) : (
        <SharedTextoH5Component style={styles.text}>{dsTitulo || dsAviso}</SharedTextoH5Component>
      )}
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  aviso: {height: AVISO_HEIGHT, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.cello2},
  image: {width: '100%', height: '100%'},
  text: {padding: 20, color: Colors.white, textAlign: 'center'},
});
