/*
 * A header-style icon button that reports a press through `onPress` and leaves the confirmation to
 * its caller.
 */
import {StyleSheet} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';

export const BotaoEncerrar = ({onPress}: {onPress: () => void}) => (
  <TouchableDebounce accessibilityLabel="Encerrar atendimento" onPress={onPress} style={styles.botao}>
    <SharedIconComponent name="highlight-off" size={moderateScale(30)} color={Colors.fire} />
  </TouchableDebounce>
);

/**
 * The width is a minimum, not a fixed size, so the button can still grow with the scaled icon.
 */
const styles = StyleSheet.create({botao: {minWidth: 56, alignItems: 'center'}});
