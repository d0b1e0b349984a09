/*
 * Draws the top row of a sheet, with a title that screen readers announce as a heading and a
 * button that only calls `onFechar`, so the owner of the sheet does the closing.
 */
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  titulo: string;
  onFechar: () => void;
}

export function CabecalhoDaFolha({titulo, onFechar}: Props) {
  const {colors} = useTemaService();
  return (
    <View style={styles.cabecalho}>
      <SharedTextoH5Component accessibilityRole="header" style={styles.titulo}>
        {titulo}
      </SharedTextoH5Component>
      <IconButton icon="close" iconColor={colors.onSurface} accessibilityLabel="Fechar" onPress={onFechar} />
    </View>
  );
}

/**
 * The title may shrink, so a long one gives way to the button.
 */
const styles = StyleSheet.create({
  cabecalho: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  titulo: {flexShrink: 1},
});
