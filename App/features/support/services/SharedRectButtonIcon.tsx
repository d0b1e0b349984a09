import {StyleSheet} from 'react-native';

import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '../../../shared/texts/SharedTextoCaptionComponent';
import {Colors} from '../../../theme/Colors';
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
      onPress={onPress}
      style={[
        styles.tile,
        {flexBasis: largura, backgroundColor: colors.isDarkMode ? colors.surface : backgroundColor},
      ]}>
      <SharedIconComponent name={iconName} size={moderateScale(25)} color={Colors.white} />
      <SharedTextoCaptionComponent
        textAlign="center"
        android_hyphenationFrequency="full"
        style={styles.titulo}>
        {titulo}
      </SharedTextoCaptionComponent>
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
  titulo: {maxWidth: '100%', color: Colors.white},
});
