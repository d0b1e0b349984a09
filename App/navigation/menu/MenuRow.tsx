/*
 * Draws one entry of the menu list as a pressable row with a picture and a title. The loading
 * state and the press are passed on to the list container, so the row itself decides only what
 * stands inside.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import type {MenuItem} from './MenuItem';

interface Props {
  menu: MenuItem;
  onPress: () => void;
}

/**
 * An entry with neither `IconeSvg` nor `iconName` still renders, with an empty icon name.
 */
export function MenuRow({menu: {IconeSvg, iconName = '', title, flFetching}, onPress}: Props) {
  const {colors} = useTemaService();
  // Cello is only the starting colour: `readableColor` also gets the theme's colours, so the
  // result can follow the theme.
  const color = readableColor(Colors.cello, colors);
  return (
    <SharedContainerListagemComponent
      flExibirIconeTouch
      isFetching={flFetching}
      accessibilityLabel={title}
      onPress={onPress}>
      <View style={styles.row}>
        {IconeSvg ? (
          <IconeSvg width={moderateScale(30)} height={moderateScale(25)} color={color} />
        ) : (
          <SharedIconComponent name={iconName} size={moderateScale(30)} color={color} />
        )}
        <SharedTextoBody1Component style={styles.title}>{title}</SharedTextoBody1Component>
      </View>
    </SharedContainerListagemComponent>
  );
}

/**
 * `flexShrink` lets a long title wrap beside the picture instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  title: {flexShrink: 1},
});
