import {StyleSheet} from 'react-native';
import {Chip} from 'react-native-paper';

import {Colors} from '../../theme/Colors';
import {Fonts} from '../../theme/Fonts';
import {moderateScale} from '../../theme/moderateScale';
import {SharedIconComponent} from './SharedIconComponent';
import {TouchableChoice} from './TouchableChoice';

interface Props<Id> {
  dsChip: string;
  flAtivo?: boolean;
  selectedColor?: string;
  filterId: Id;
  toggleFiltro: (filterId: Id) => void;
}

/** A filter; the caller's own state says whether it is on. */
export function SharedCheckboxChipComponent<Id>({
  dsChip,
  flAtivo = false,
  selectedColor,
  filterId,
  toggleFiltro,
}: Props<Id>) {
  const icon = () => (
    <SharedIconComponent
      type="MaterialCommunityIcons"
      name={flAtivo ? 'checkbox-marked-circle' : 'circle'}
      size={moderateScale(20)}
      color={selectedColor}
      style={{opacity: flAtivo ? 1 : 0.5}}
    />
  );
  return (
    <TouchableChoice
      accessibilityRole="checkbox"
      accessibilityLabel={dsChip}
      checked={flAtivo}
      onPress={() => toggleFiltro(filterId)}
      mark={
        <Chip
          mode="outlined"
          icon={icon}
          style={[styles.chip, {borderColor: flAtivo ? selectedColor : Colors.silverChalice2}]}
          textStyle={[styles.label, {color: selectedColor, fontSize: moderateScale(Fonts.size.extraTiny)}]}>
          {dsChip}
        </Chip>
      }
    />
  );
}

const styles = StyleSheet.create({
  chip: {borderWidth: 1, borderRadius: 16},
  label: {fontFamily: Fonts.type.montserratMedium},
});
