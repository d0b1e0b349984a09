import {StyleSheet} from 'react-native';

import {dividirPalavras} from '../../../core/texts/dividirPalavras';
import {SharedIconComponent} from '../../../shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '../../../shared/buttons/TouchableDebounce';
import {SharedTextoBody1Component} from '../../../shared/texts/SharedTextoBody1Component';
import {Colors} from '../../../theme/Colors';
import {Fonts} from '../../../theme/Fonts';
import {moderateScale} from '../../../theme/moderateScale';
import type {ItemMenuAtividades} from './ItemMenuAtividades';

interface Props {
  item: ItemMenuAtividades;
  largura: `${number}%`;
  onPress: () => void;
}

export function TileAtividade({item, largura, onPress}: Props) {
  return (
    <TouchableDebounce
      accessibilityLabel={item.nmItem}
      style={[styles.item, {flexBasis: largura, backgroundColor: item.cdBackgroundColor}]}
      onPress={onPress}>
      {item.cdIcone && (
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name={item.cdIcone}
          size={moderateScale(34)}
          color={Colors.white}
        />
      )}
      <SharedTextoBody1Component textAlign="center" android_hyphenationFrequency="full" style={styles.titulo}>
        {dividirPalavras(item.nmItem)}
      </SharedTextoBody1Component>
    </TouchableDebounce>
  );
}

const styles = StyleSheet.create({
  item: {flexGrow: 1, alignItems: 'center', paddingVertical: 10, paddingHorizontal: 3, borderRadius: 5},
  // A word longer than the tile is divided.
  titulo: {maxWidth: '100%', color: Colors.white, ...Fonts.size.set(12)},
});
