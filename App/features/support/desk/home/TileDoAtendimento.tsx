/*
 * A bordered, tappable tile with an icon above a centred bold label. It holds no state and leaves
 * the action to its caller, while the theme supplies the background and an icon colour that is
 * derived from cello for the current colours.
 */
import {StyleSheet} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  icone: string;
  titulo: string;
  onPress: () => void;
}

export function TileDoAtendimento({icone, titulo, onPress}: Props) {
  const {colors} = useTemaService();
  return (
    <TouchableDebounce onPress={onPress} style={[styles.tile, {backgroundColor: colors.surface}]}>
      <SharedIconComponent name={icone} size={32} color={readableColor(Colors.cello, colors)} />
      <SharedTextoSpanComponent textAlign="center" style={styles.titulo}>
        {titulo}
      </SharedTextoSpanComponent>
    </TouchableDebounce>
  );
}

/**
 * With flex 1, tiles placed in the same row get equal widths, whatever the length of their labels;
 * minHeight lets a tile grow when a label wraps.
 */
const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: 110,
    alignItems: 'center',
    gap: 8,
    padding: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.silverChalice2,
  },
  titulo: {fontWeight: 'bold'},
});
