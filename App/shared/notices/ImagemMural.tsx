import {useState} from 'react';
import {Image, StyleSheet} from 'react-native';

import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoH5Component} from '../texts/SharedTextoH5Component';
import {Colors} from '../../theme/Colors';
import {ALTURA_AVISO} from './medidasMural';

interface Props {
  dsUrl?: string | null;
  /** What the touch does or shows. */
  dsAviso: string;
  /** Stands in the place of a picture that is missing or fails; `dsAviso` by default. */
  dsTitulo?: string | null;
  onPress: () => void;
}

/** One picture of the notice board. */
export function ImagemMural({dsUrl, dsAviso, dsTitulo, onPress}: Props) {
  const [dsUrlQuebrada, setDsUrlQuebrada] = useState<string>();
  return (
    <TouchableDebounce accessibilityLabel={dsAviso} style={styles.aviso} onPress={onPress}>
      {dsUrl && dsUrl !== dsUrlQuebrada ? (
        <Image source={{uri: dsUrl}} style={styles.imagem} onError={() => setDsUrlQuebrada(dsUrl)} />
      ) : (
        <SharedTextoH5Component style={styles.texto}>{dsTitulo || dsAviso}</SharedTextoH5Component>
      )}
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  aviso: {height: ALTURA_AVISO, borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.cello2},
  imagem: {width: '100%', height: '100%'},
  texto: {padding: 20, color: Colors.white, textAlign: 'center'},
});
