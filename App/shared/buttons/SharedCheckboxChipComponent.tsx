/*
 * Shows a filter as a chip that behaves as a checkbox. The chip is only a drawing, handed as
 * `mark` to `TouchableChoice`, which takes the press and carries the role, name and state. Nothing
 * is stored here: a press gives `filterId` to `toggleFiltro`, and the look changes once the caller
 * passes a new `flAtivo`.
 */
import {StyleSheet, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {SharedIconComponent} from './SharedIconComponent';
import {TouchableChoice} from './TouchableChoice';

interface Props<Id> {
  dsChip: string;
  flAtivo?: boolean;
  selectedColor?: string;
  /**
   * Handed back as it came, so a list of chips can share one `toggleFiltro`.
   */
  filterId: Id;
  toggleFiltro: (filterId: Id) => void;
}

export function SharedCheckboxChipComponent<Id>({
  dsChip,
  flAtivo = false,
  selectedColor,
  filterId,
  toggleFiltro,
}: Props<Id>) {
  const {colors} = useTemaService();
  // Colours the icon, and the border while the chip is active; the label gets its own colour from
  // `smallTextColor`. Without a `selectedColor` the icon falls back to the theme's `onSurface`.
  const cor = selectedColor && readableColor(selectedColor, colors);
  return (
    <TouchableChoice
      accessibilityRole="checkbox"
      accessibilityLabel={dsChip}
      checked={flAtivo}
      onPress={() => toggleFiltro(filterId)}
      mark={
        // The component library's chip is itself a button, which would take the press in the browser.
        <View
          style={[
            styles.chip,
            {backgroundColor: colors.surface, borderColor: flAtivo ? cor : Colors.silverChalice2},
          ]}>
          <SharedIconComponent
            type="MaterialCommunityIcons"
            name={flAtivo ? 'checkbox-marked-circle' : 'circle'}
            size={moderateScale(20)}
            color={cor}
            style={{opacity: flAtivo ? 1 : 0.5}}
          />
          <Text
            style={[
              styles.label,
              {
                color: selectedColor && smallTextColor(selectedColor, colors),
                fontSize: moderateScale(Fonts.size.small),
              },
            ]}>
            {dsChip}
          </Text>
        </View>
      }
    />
  );
}

/**
 * The radius is half the minimum height, so a chip of that height has fully round ends. A long
 * label shrinks and wraps, and the chip grows with it.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 32,
    paddingLeft: 8,
    paddingRight: 16,
    borderWidth: 1,
    borderRadius: 16,
  },
  label: {flexShrink: 1, fontFamily: Fonts.type.montserratMedium},
});
