/*
 * Draws one pressable tile for a category of subjects: a small tab at the top edge with the count
 * text, and below it the icon over the hyphenated name. The colours come from the theme and the
 * category together, so the text colour is derived from the background that was chosen. A press
 * gives the whole category back to the caller, which decides what to open.
 */
import {memo} from 'react';
import {View} from 'react-native';

import {hyphenate} from '@/core/texts/hyphenate';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {ScaledSheet} from '@/theme/ScaledSheet';
import {useTemaService} from '@/theme/useTemaService';
import type {CategoriaDisciplinas} from './categorias';

interface Props {
  categoria: CategoriaDisciplinas;
  /**
   * Finished text, not a number: it may also say that the list is loading or did not load. The
   * screen reader gets it after the name.
   */
  quantidade: string;
  onPress: (categoria: CategoriaDisciplinas) => void;
}

/**
 * The memo only saves work while the caller passes the same `categoria` object and the same
 * `onPress` function on each render.
 */
export const CategoriaDisciplinasComponent = memo(function CategoriaDisciplinasComponent({
  categoria,
  quantidade,
  onPress,
}: Props) {
  const {colors} = useTemaService();
  const cor = categoria.cdBackgroundColor;
  // In light mode the category's colour fills the tile and the tab is white; in dark mode both
  // take neutral surface colours, and the category's colour isn't used at all.
  const [fundo, aba] = colors.isDarkMode ? [colors.surface, colors.surfaceVariant] : [cor, Colors.white];
  const texto = colorOn(fundo);
  return (
    <TouchableDebounce
      accessibilityLabel={`${categoria.nmItem}, ${quantidade}`}
      onPress={() => onPress(categoria)}
      style={[styles.bloco, {backgroundColor: fundo}]}>
      <View style={[styles.aba, {backgroundColor: aba}]}>
        <SharedTextoCaptionComponent cor={colors.isDarkMode ? undefined : cor} style={styles.quantidade}>
          {quantidade}
        </SharedTextoCaptionComponent>
      </View>
      <View style={styles.conteudo}>
        <SharedIconComponent
          type="MaterialCommunityIcons"
          name={categoria.cdIcone}
          size={moderateScale(34)}
          color={texto}
        />
        <SharedTextoCaptionComponent
          numberOfLines={3}
          android_hyphenationFrequency="full"
          style={[styles.nome, {color: texto}]}>
          {hyphenate(categoria.nmItem)}
        </SharedTextoCaptionComponent>
      </View>
    </TouchableDebounce>
  );
});

const styles = ScaledSheet.create({
  // A minimum, so that a tile can grow with large texts.
  bloco: {flexGrow: 1, minHeight: '110@ms', borderRadius: 5},
  conteudo: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 4, paddingTop: 0},
  aba: {
    marginHorizontal: 6,
    paddingVertical: 4,
    paddingHorizontal: 2,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  quantidade: {letterSpacing: 0, fontWeight: 'bold', textAlign: 'center'},
  nome: {letterSpacing: 0, textAlign: 'center'},
});
