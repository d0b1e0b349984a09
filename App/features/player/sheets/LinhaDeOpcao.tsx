import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {TouchableRipple} from 'react-native-paper';

import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  label: string;
  /** Without an icon its place stays free, so that the labels of all rows are aligned. */
  icone?: ReactNode;
  /** Only for lists in which one option is always chosen. */
  flEscolhida?: boolean;
  onPress: () => void;
}

export function LinhaDeOpcao({label, icone, flEscolhida, onPress}: Props) {
  const {colors} = useTemaService();
  return (
    <TouchableRipple
      accessibilityRole={flEscolhida === undefined ? 'button' : 'radio'}
      accessibilityLabel={label}
      aria-checked={flEscolhida}
      onPress={onPress}>
      <View style={styles.linha}>
        <View style={styles.icone}>{icone}</View>
        <SharedTextoSpanComponent style={[styles.label, {color: colors.onSurface}]}>
          {label}
        </SharedTextoSpanComponent>
      </View>
    </TouchableRipple>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 20, gap: 16},
  icone: {width: 24, alignItems: 'center'},
  label: {flexShrink: 1, paddingVertical: 12},
});
