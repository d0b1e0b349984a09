import {StyleSheet} from 'react-native';

import {dividirPalavras} from '../../../core/texts/dividirPalavras';
import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {Colors} from '../../../theme/Colors';
import {Fonts} from '../../../theme/Fonts';
import {moderateScale} from '../../../theme/moderateScale';
import {useTemaService} from '../../../theme/useTemaService';

interface Props {
  titulo: string;
  backgroundColor: string;
  iconName: string;
  largura: `${number}%`;
  onPress: () => void;
}

/** A coloured tile that opens something. */
export function SharedRectButtonIcon({titulo, backgroundColor, iconName, largura, onPress}: Props) {
  const {colors} = useTemaService();
  return (
    <TouchableDebounce
      accessibilityLabel={titulo}
      onPress={onPress}
      style={[
        styles.tile,
        {flexBasis: largura, backgroundColor: colors.isDarkMode ? colors.surface : backgroundColor},
      ]}>
      <SharedIconComponent name={iconName} size={moderateScale(25)} color={Colors.white} />
      <SharedTextoBody1Component textAlign="center" android_hyphenationFrequency="full" style={styles.titulo}>
        {dividirPalavras(titulo)}
      </SharedTextoBody1Component>
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    minHeight: moderateScale(110),
    alignItems: 'center',
    gap: 6,
    padding: 6,
    borderRadius: 5,
  },
  // A word longer than the tile is divided.
  titulo: {maxWidth: '100%', color: Colors.white, ...Fonts.size.set(12)},
});
