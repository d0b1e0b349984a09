/*
 * Draws one grade as a button: an emoji in a square box with its description below. Which one is
 * chosen is decided outside and comes in through `flEscolhida`.
 */
import {TouchableOpacity, View} from 'react-native';
import {Text} from 'react-native-paper';

import {Fonts} from '@/theme/Fonts';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {EspacoCalouroCores} from '../space/EspacoCalouroCores';
import type {OpcaoComEmoji} from './opcoes';

interface Props {
  opcao: OpcaoComEmoji;
  flEscolhida: boolean;
  onPress: () => void;
}

/**
 * The label makes a screen reader say the description alone, without the emoji's own name.
 */
export const OpcaoDeNota = ({opcao: {emoji, descricao}, flEscolhida, onPress}: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={descricao}
    aria-selected={flEscolhida}
    onPress={onPress}
    style={styles.opcao}>
    <View style={[styles.caixa, flEscolhida && styles.escolhida]}>
      <Text maxFontSizeMultiplier={1.3} style={styles.emoji}>
        {emoji}
      </Text>
    </View>
    <Text maxFontSizeMultiplier={1.3} android_hyphenationFrequency="full" style={styles.descricao}>
      {descricao}
    </Text>
  </TouchableOpacity>
);

/**
 * Has to stand above `styles`, which reads these colours as the module loads.
 */
const {azulBotao, azulHover, lightBorder, preto} = EspacoCalouroCores;

/**
 * The options share the row equally, each up to 88 wide, and `aspectRatio` keeps the box square at
 * any width. `escolhida` changes colours only, so choosing a grade moves nothing.
 */
const styles = ScaledSheet.create({
  opcao: {flex: 1, alignItems: 'center', gap: 8, maxWidth: 88},
  caixa: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    aspectRatio: 1,
    borderWidth: 1,
    borderColor: lightBorder,
    borderRadius: 8,
  },
  escolhida: {borderColor: azulBotao, backgroundColor: azulHover},
  // No `fontFamily`, because the app's fonts contain no emoji.
  emoji: {color: preto, fontSize: 28},
  // May reach into the gap between two options, because the longest word needs the room.
  descricao: {
    marginHorizontal: -2,
    color: preto,
    fontFamily: Fonts.type.roboto,
    fontSize: '11@ms',
    textAlign: 'center',
  },
});
