/*
 * Stands in for the row of banners while it loads: three shimmering blocks side by side, in an
 * area whose height comes from the same measures as the real row.
 */
import {StyleSheet, useWindowDimensions} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {LoadingArea} from '@/shared/lists/LoadingArea';
import {LoadingBlock} from '@/shared/lists/LoadingBlock';
import {repeat} from '@/shared/lists/repeat';
import {Colors} from '@/theme/Colors';
import {ALTURA_BANNER, MARGEM_LINHA} from './medidasBanner';

export function BannerPromovidoPlaceholderComponent() {
  // A phone 360 wide gives blocks of 180. With their margins of 10, three of them take 600, and
  // the row cuts off what runs past the edge.
  const width = useWindowDimensions().width / (device.facts().isTablet ? 2.8 : 2);
  return (
    <LoadingArea style={styles.linha}>
      {repeat(3, banner => (
        <LoadingBlock
          key={banner}
          color={Colors.cello2}
          shine={Colors.cello4}
          style={[styles.banner, {width}]}
        />
      ))}
    </LoadingArea>
  );
}

const styles = StyleSheet.create({
  // `LoadingArea` would dim these blocks in the dark theme, but they are dark in both themes.
  linha: {
    opacity: 1,
    flexDirection: 'row',
    height: ALTURA_BANNER + 2 * MARGEM_LINHA,
    paddingTop: MARGEM_LINHA,
    overflow: 'hidden',
  },
  banner: {height: 75, margin: 10, borderRadius: 8},
});
