import {Image, StyleSheet} from 'react-native';

import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoH5Component} from '../texts/SharedTextoH5Component';
import {Colors} from '../../theme/Colors';
import {ALTURA_AVISO} from './medidasMural';

interface Props {
  dsUrl?: string | null;
  dsAviso: string;
  onPress: () => void;
}

/** One picture of the notice board; a notice without one is named. */
export function ImagemMural({dsUrl, dsAviso, onPress}: Props) {
  return (
    <TouchableDebounce accessibilityLabel={dsAviso} style={styles.aviso} onPress={onPress}>
      {dsUrl ? (
        <Image source={{uri: dsUrl}} style={styles.imagem} />
      ) : (
        <SharedTextoH5Component style={styles.texto}>{dsAviso}</SharedTextoH5Component>
      )}
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  aviso: {height: ALTURA_AVISO, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.cello2},
  imagem: {width: '100%', height: '100%'},
  texto: {padding: 20, color: Colors.white, textAlign: 'center'},
});
