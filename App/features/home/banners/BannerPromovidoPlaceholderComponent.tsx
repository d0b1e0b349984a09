import {StyleSheet, useWindowDimensions} from 'react-native';

import {device} from '../../../core/platform/phone/device';
import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../shared/lists/repetir';
import {Colors} from '../../../theme/Colors';
import {ALTURA_BANNER, MARGEM_LINHA} from './medidasBanner';

export function BannerPromovidoPlaceholderComponent() {
  const width = useWindowDimensions().width / (device.facts().isTablet ? 2.8 : 2);
  return (
    <AreaCarregando style={styles.linha}>
      {repetir(3, banner => (
        <BlocoCarregando
          key={banner}
          cor={Colors.cello2}
          brilho={Colors.cello4}
          style={[styles.banner, {width}]}
        />
      ))}
    </AreaCarregando>
  );
}

const styles = StyleSheet.create({
  // `AreaCarregando` is almost transparent in the dark theme. Here it keeps its full opacity, because the background
  // is dark in both themes.
  linha: {
    opacity: 1,
    flexDirection: 'row',
    height: ALTURA_BANNER + 2 * MARGEM_LINHA,
    paddingTop: MARGEM_LINHA,
    overflow: 'hidden',
  },
  banner: {height: 75, margin: 10, borderRadius: 8},
});
