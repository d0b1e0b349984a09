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
/** The distance between the name and the sides of the tile at normal text size. */
const DISTANCIA = 6;

interface Props {
  item: ItemMenuAtividades;
  largura: `${number}%`;
  onPress: () => void;
}

export function TileAtividade({item, largura, onPress}: Props) {
  const color = colorOn(item.cdBackgroundColor);
  const {fontScale} = useWindowDimensions();
  // On a phone some names need two lines. Every tile is high enough for two, so that all rows have the same height.
  const altura = !device.facts().isTablet && {minHeight: ICONE + DUAS_LINHAS * fontScale + 2 * MARGEM};
  // The distance shrinks as the text size grows, because larger text needs the whole width of the tile.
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
  // Keeps the name within the tile, so that a very long word is divided.
  titulo: {maxWidth: '100%', letterSpacing: 0, ...Fonts.size.set(12)},
});
