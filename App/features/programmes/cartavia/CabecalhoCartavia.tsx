/*
 * Draws the programme's header row, which works as a button only when it gets an onPress.
 */
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoLinhaUnicaPlaceHolderComponent} from '@/shared/lists/SharedTextoLinhaUnicaPlaceHolderComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';

interface Props {
  /** Missing while it loads. */
  subtitle?: string;
  /**
   * Without it the row has no button role, label or arrow, and can't be pressed.
   */
  onPress?: () => void;
}

/**
 * The subtitle doubles as the loading sign. While it is missing, a placeholder takes its place and
 * the row stays disabled even with an onPress, so the arrow may already show before a press does
 * anything.
 */
export const CabecalhoCartavia = ({subtitle, onPress}: Props) => (
  <TouchableOpacity
    accessibilityRole={onPress && 'button'}
    accessibilityLabel={onPress && `Cartavia. ${subtitle ?? ''} Livros enviados e acompanhamento`}
    disabled={!subtitle || !onPress}
    onPress={onPress}
    style={styles.cabecalho}>
    <View style={styles.titulo}>
      <SharedTituloTelaComponent dsTitulo="Cartavia" dsSubtitulo={subtitle} flAdicionarPadding={false} />
      {!subtitle && <SharedTextoLinhaUnicaPlaceHolderComponent />}
    </View>
    {onPress && (
      <SharedIconComponent type="MaterialCommunityIcons" name="chevron-right-circle-outline" size={32} />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cabecalho: {flexDirection: 'row', alignItems: 'center', minHeight: 48, gap: 10},
  titulo: {flex: 1},
});
