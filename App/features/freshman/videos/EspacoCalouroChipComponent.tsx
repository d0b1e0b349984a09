/*
 * Draws a small label with an icon before its text. Without props it is the mark of a seen video,
 * which is how the card uses it.
 */
import {View} from 'react-native';
import {Text} from 'react-native-paper';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

interface Props {
  titulo?: string;
  icone?: string;
}

export const EspacoCalouroChipComponent = ({titulo = 'Visto', icone = 'check-circle-outline'}: Props) => (
  <View style={styles.chip}>
    <SharedIconComponent name={icone} size={14} color={EspacoCalouroCores.background} />
    <Text style={styles.texto}>{titulo}</Text>
  </View>
);

/**
 * The minimum sizes keep a short text from shrinking the chip below 64 by 24, while a longer or
 * enlarged text can still make it grow.
 */
const styles = ScaledSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minWidth: 64,
    minHeight: 24,
    borderRadius: 4,
    backgroundColor: EspacoCalouroCores.chipVisto,
  },
  texto: {color: EspacoCalouroCores.background, fontFamily: Fonts.type.robotoMedium, fontSize: '12@ms'},
});
