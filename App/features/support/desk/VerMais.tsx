/*
 * Draws a centred button made of an icon alone, so the accessibility label gives it a name and the
 * minimum width of 64 widens the area to press.
 */
import {StyleSheet} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {Colors} from '@/theme/Colors';

export const VerMais = ({onPress}: {onPress: () => void}) => (
  <TouchableDebounce accessibilityLabel="Ver mais" onPress={onPress} style={styles.botao}>
    <SharedIconComponent name="more-horiz" color={Colors.hoki} />
  </TouchableDebounce>
);

const styles = StyleSheet.create({botao: {alignSelf: 'center', alignItems: 'center', minWidth: 64}});
