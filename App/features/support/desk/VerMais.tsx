import {StyleSheet} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {Colors} from '@/theme/Colors';

/** A button that shows more rows of a list. The list first shows only a few. */
export const VerMais = ({onPress}: {onPress: () => void}) => (
  <TouchableDebounce accessibilityLabel="Ver mais" onPress={onPress} style={styles.botao}>
    <SharedIconComponent name="more-horiz" color={Colors.hoki} />
  </TouchableDebounce>
);

const styles = StyleSheet.create({botao: {alignSelf: 'center', alignItems: 'center', minWidth: 64}});
