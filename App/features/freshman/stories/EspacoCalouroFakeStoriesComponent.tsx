/*
 * Draws one round shortcut with a coloured ring and a title below, in the look of a story. A press
 * goes to the caller.
 */
import {Image, type ImageURISource, TouchableOpacity, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';

interface Props {
  titulo: string;
  imagem: ImageURISource;
  onPress: () => void;
}

/**
 * The title is cut off after one line, but a screen reader still gets it in full from the label.
 */
export const EspacoCalouroFakeStoriesComponent = ({titulo, imagem, onPress}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={titulo}
    activeOpacity={0.7}
    onPress={onPress}
    style={styles.atalho}>
    <View style={styles.anel}>
      <View style={styles.vao}>
        <Image source={imagem} resizeMode="cover" style={styles.imagem} />
      </View>
    </View>
    <Text numberOfLines={1} style={styles.titulo}>
      {titulo}
    </Text>
  </TouchableOpacity>
);

const {azulBrand, azulCards, branco, fundoAtalhos} = EspacoCalouroCores;

/**
 * Three nested circles make the ring: 64 wide with 4 of padding leaves 56, and 3 more leaves 50
 * for the picture. The radii 32, 28 and 25 are half of these, so they must change together. The
 * middle one has the colour of the strip behind it and looks like a gap.
 */
const styles = ScaledSheet.create({
  atalho: {flexShrink: 1, alignItems: 'center', minWidth: 64},
  anel: {
    width: 64,
    height: 64,
    padding: 4,
    borderRadius: 32,
    backgroundImage: `linear-gradient(to bottom right, ${azulBrand}, ${azulCards})`,
  },
  vao: {flex: 1, padding: 3, borderRadius: 28, backgroundColor: fundoAtalhos},
  imagem: {flex: 1, borderRadius: 25, backgroundColor: azulCards},
  titulo: {
    marginTop: 4,
    color: branco,
    fontFamily: Fonts.type.robotoBold,
    fontSize: '14@ms',
    lineHeight: '18@ms',
    textAlign: 'center',
  },
});
