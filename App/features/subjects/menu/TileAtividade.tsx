import {StyleSheet, useWindowDimensions} from 'react-native';

import {device} from '@/core/platform/phone/device';
import {hyphenate} from '@/core/texts/hyphenate';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {colorOn} from '@/theme/colorOn';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import type {ItemMenuAtividades} from './ItemMenuAtividades';

const ICONE = moderateScale(34);
const DUAS_LINHAS = moderateScale(30);
const MARGEM = 10;
const DISTANCIA = 6;

interface Props {
  item: ItemMenuAtividades;
  largura: `${number}%`;
  onPress: () => void;
}

export function TileAtividade({item, largura, onPress}: Props) {
  const color = colorOn(item.cdBackgroundColor);
  const {fontScale} = useWindowDimensions();
  // On a phone every tile has room for a name of two lines, so that the rows have the same height.
  const altura = !device.facts().isTablet && {minHeight: ICONE + DUAS_LINHAS * fontScale + 2 * MARGEM};
  // Large text needs the whole width of the tile.
  const paddingHorizontal = DISTANCIA / fontScale;
  return (
    <TouchableDebounce
      accessibilityLabel={item.nmItem}
      style={[
        styles.item,
        altura,
        {flexBasis: largura, paddingHorizontal, backgroundColor: item.cdBackgroundColor},
      ]}
      onPress={onPress}>
      {item.cdIcone && (
        <SharedIconComponent type="MaterialCommunityIcons" name={item.cdIcone} size={ICONE} color={color} />
      )}
      <SharedTextoBody1Component
        textAlign="center"
        android_hyphenationFrequency="full"
        style={[styles.titulo, {color}]}>
        {hyphenate(item.nmItem)}
      </SharedTextoBody1Component>
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  item: {flexGrow: 1, alignItems: 'center', paddingVertical: MARGEM, borderRadius: 5},
  // Very long words are divided only if the width is limited.
  titulo: {maxWidth: '100%', letterSpacing: 0, ...Fonts.size.set(12)},
});
