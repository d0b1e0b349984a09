/*
 * Progress bar with its percentage written across it. Its colour follows the value unless the
 * caller sets one.
 */
import {StyleSheet, View} from 'react-native';

import {percentage} from '@/core/texts/percentage';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {corDoPercentual} from './aspectoDoAcompanhamento';

interface Props {
  /** From 0 to 100. */
  value?: number | null;
  backgroundColor?: string;
  labelPorcentagem?: string;
}

export function CustomProgressBar({value, backgroundColor, labelPorcentagem = ''}: Props) {
  const percentual = value ?? 0;
  // Only the width is limited: a value of 130 fills the bar to 100% while the text still uses 130,
  // and a missing value counts as 0.
  const cheio = Math.min(100, Math.max(0, percentual));
  return (
    <View style={styles.trilho}>
      <View
        style={[
          styles.cheio,
          {width: `${cheio}%`, backgroundColor: backgroundColor ?? corDoPercentual(percentual)},
        ]}
      />
      <SharedTextoCaptionComponent style={styles.texto}>
        {`${percentage(percentual)} ${labelPorcentagem}`.trim()}
      </SharedTextoCaptionComponent>
    </View>
  );
}

/**
 * The filled part is positioned absolutely, so the text stays centred on the whole track and sets
 * its height.
 */
const styles = StyleSheet.create({
  trilho: {
    flex: 1,
    minHeight: 20,
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: Colors.alto3,
  },
  cheio: {position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 10},
  texto: {textAlign: 'center', color: Colors.tundora},
});
