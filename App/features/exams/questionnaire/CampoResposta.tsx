/*
 * Puts a bordered box with a small caption around whatever answer field or stored file is passed
 * as children. The caption colour depends on the current theme through `readableColor`, so it is
 * worked out while rendering and can't move into the static styles.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Borders} from '@/theme/Borders';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

export function CampoResposta({rotulo, children}: {rotulo: string; children: ReactNode}) {
  const {colors} = useTemaService();
  return (
    <View style={[Borders.border, styles.caixa]}>
      <SharedTextoCaptionComponent style={[styles.rotulo, {color: readableColor(Colors.jellyBean, colors)}]}>
        {rotulo}
      </SharedTextoCaptionComponent>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  caixa: {borderRadius: 3, paddingHorizontal: 10, paddingTop: 8},
  rotulo: {fontSize: moderateScale(Fonts.size.small)},
});
