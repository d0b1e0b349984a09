/*
 * Shows how many videos are seen, as a bar and as a text such as "3 / 7".
 */
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import {PADDING_HORIZONTAL} from '../space/medidas';

interface Props {
  atual?: number;
  total?: number;
}

/**
 * Both numbers count as 0 when they are left out, which gives an empty bar and "0 / 0".
 */
export function EspacoCalouroProgressBarComponent({atual = 0, total = 0}: Props) {
  // The width in percent: 3 of 4 gives 75. A total of 0 is handled first, because 0 / 0 would give
  // NaN and no valid width. The upper limit keeps the bar inside its track if `atual` exceeds
  // `total`; the text still shows the real numbers.
  const parte = total > 0 ? Math.min((atual / total) * 100, 100) : 0;
  return (
    <View style={styles.linha}>
      <View
        accessibilityRole="progressbar"
        accessibilityLabel="Vídeos vistos"
        accessibilityValue={{min: 0, max: total, now: atual}}
        style={styles.trilho}>
        <View style={[styles.vistos, {width: `${parte}%`}]} />
      </View>
      <Text style={styles.texto}>{`${atual} / ${total}`}</Text>
    </View>
  );
}

const styles = ScaledSheet.create({
  linha: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingBottom: 24,
    paddingHorizontal: PADDING_HORIZONTAL,
  },
  trilho: {
    flex: 1,
    height: 8,
    borderRadius: 4,
    backgroundColor: EspacoCalouroCores.trilhoProgresso,
    overflow: 'hidden',
  },
  vistos: {height: 8, borderRadius: 4, backgroundColor: EspacoCalouroCores.azulBrand},
  texto: {color: EspacoCalouroCores.branco, fontFamily: Fonts.type.robotoBold, fontSize: '14@ms'},
});
