/*
 * Renders a button for loading more rows, with an optional failure text above it. It keeps no
 * state: the parent supplies the loading flag and the text, and decides what a press does.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SemConteudoComponent} from '@/shared/lists/SemConteudoComponent';
import {SharedActivityIndicatorComponent} from '@/shared/lists/SharedActivityIndicatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';

interface Props {
  /**
   * Swaps the arrow for a spinner but doesn't disable the button, so `onPress` can still be called
   * during loading.
   */
  flCarregando: boolean;
  /**
   * The button stays below the text, so the student can press it again to retry.
   */
  textoFalha?: string;
  onPress: () => void;
}

export const VerMais = ({flCarregando, textoFalha, onPress}: Props) => (
  <View>
    {textoFalha && <SemConteudoComponent texto={textoFalha} />}
    <TouchableDebounce style={styles.linha} onPress={onPress}>
      <SharedTextoSpanComponent style={styles.texto}>Ver mais</SharedTextoSpanComponent>
      {flCarregando ? (
        <SharedActivityIndicatorComponent />
      ) : (
        <SharedIconComponent type="MaterialCommunityIcons" name="menu-down" />
      )}
    </TouchableDebounce>
  </View>
);

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5},
  texto: {fontWeight: 'bold'},
});
