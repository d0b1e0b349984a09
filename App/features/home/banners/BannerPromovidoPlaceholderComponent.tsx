import {StyleSheet, useWindowDimensions} from 'react-native';

import {device} from '../../../core/platform/device';
import {AreaCarregando} from '../../../shared/lists/AreaCarregando';
import {BlocoCarregando} from '../../../shared/lists/BlocoCarregando';
import {repetir} from '../../../shared/lists/repetir';
import {ALTURA_BANNER, MARGEM_LINHA} from './medidasBanner';

export function BannerPromovidoPlaceholderComponent() {
  const width = useWindowDimensions().width / (device.facts().isTablet ? 2.8 : 2);
  return (
    <AreaCarregando style={styles.linha}>
      {repetir(3, banner => (
        <BlocoCarregando key={banner} style={[styles.banner, {width}]} />
      ))}
    </AreaCarregando>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', height: ALTURA_BANNER + 2 * MARGEM_LINHA, overflow: 'hidden'},
  banner: {height: 75, margin: 10, borderRadius: 8},
});
