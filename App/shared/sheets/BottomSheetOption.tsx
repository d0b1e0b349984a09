/*
 * Draws one row of an options sheet: icon and label at the start, an arrow at the end, all of it
 * one touch area. The row calls the `onPress` it is given and not the one in `opcao`, because the
 * list decides whether a press runs the option's action or opens its secondary view.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import type {OpcaoBottomSheet} from './SharedOpcoesBottomSheetComponent';

interface BottomSheetOptionProps {
  opcao: OpcaoBottomSheet;
  /**
   * Draws a line above the row, so the first row of a list goes without.
   */
  hasSeparator: boolean;
  onPress?: () => void;
}

export function BottomSheetOption({opcao, hasSeparator, onPress}: BottomSheetOptionProps) {
  const {colors} = useTemaService();
  return (
    <TouchableDebounce
      accessibilityLabel={opcao.dsLabel}
      onPress={onPress}
      style={[styles.row, hasSeparator && {borderTopWidth: 0.5, borderTopColor: colors.surfaceVariant}]}>
      <View style={styles.start}>
        <Icon
          source={opcao.cdIcone}
          color={readableColor(Colors.doveGray, colors)}
          size={moderateScale(25)}
        />
        <SharedTextoSpanComponent style={[styles.label, {color: readableColor(Colors.tundora, colors)}]}>
          {opcao.dsLabel}
        </SharedTextoSpanComponent>
      </View>
      <Icon source="chevron-right" color={colors.onSurface} size={moderateScale(Fonts.size.title)} />
    </TouchableDebounce>
  );
}

/**
 * Label and start area may shrink, so that a long label wraps instead of pushing the arrow out of
 * the row. The minimum height keeps rows with short labels easy to hit.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48},
  start: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  label: {
    flexShrink: 1,
    padding: 20,
    fontFamily: Fonts.type.robotoMedium,
    fontSize: moderateScale(Fonts.size.medium),
  },
});
