/*
 * Draws a pressable row for an option, with icon and label on one side and an arrow on the other.
 * What a press does comes from the `onPress` property alone; the action stored in `opcao` isn't
 * read here, so whoever renders the row has to pass it on.
 */
import {StyleSheet, View} from 'react-native';
import {Icon} from 'react-native-paper';

import {Colors} from '../../theme/Colors';
import {corLegivel} from '../../theme/corLegivel';
import {Fonts} from '../../theme/Fonts';
import {moderateScale} from '../../theme/moderateScale';
import {useTemaService} from '../../theme/useTemaService';
import {TouchableDebounce} from '../buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '../texts/SharedTextoSpanComponent';
import type {OpcaoBottomSheet} from './SharedOpcoesBottomSheetComponent';

interface OpcaoBottomSheetItemProps {
  opcao: OpcaoBottomSheet;
  /**
   * The line lies on the row's upper edge, so it separates the row from the one before it.
   */
  flSeparador: boolean;
  onPress?: () => void;
}

export function OpcaoBottomSheetItem({opcao, flSeparador, onPress}: OpcaoBottomSheetItemProps) {
  const {colors} = useTemaService();
  // The label is also set on the touch area, so that a screen reader announces the whole row by
  // it.
  return (
    <TouchableDebounce
      accessibilityLabel={opcao.dsLabel}
      onPress={onPress}
      style={[styles.linha, flSeparador && {borderTopWidth: 0.5, borderTopColor: colors.surfaceVariant}]}>
      <View style={styles.inicio}>
        <Icon source={opcao.cdIcone} color={corLegivel(Colors.doveGray, colors)} size={moderateScale(25)} />
        <SharedTextoSpanComponent style={[styles.label, {color: corLegivel(Colors.tundora, colors)}]}>
          {opcao.dsLabel}
        </SharedTextoSpanComponent>
      </View>
      <Icon source="chevron-right" color={colors.onSurface} size={moderateScale(Fonts.size.title)} />
    </TouchableDebounce>
  );
}

/**
 * `flexShrink` on both the start area and the label lets long text wrap, which keeps the arrow
 * within the row.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48},
  inicio: {flexShrink: 1, flexDirection: 'row', alignItems: 'center'},
  label: {
    flexShrink: 1,
    padding: 20,
    fontFamily: Fonts.type.robotoMedium,
    fontSize: moderateScale(Fonts.size.medium),
  },
});
