/*
 * Heads a list of courses with a title, the number of results and a link that clears the search.
 * The count and the link are each left out when their prop is undefined.
 */
import {StyleSheet, View} from 'react-native';

import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

interface Props {
  titulo: string;
  /**
   * A 0 is shown, as '0 resultados'; undefined hides the line, for a search that is running or has
   * failed.
   */
  quantidade?: number;
  textoLimpar: string;
  /**
   * The results screen passes it only while there is text to clear.
   */
  onLimpar?: () => void;
}

export function TituloDaBusca({titulo, quantidade, textoLimpar, onLimpar}: Props) {
  // Needed for the count, whose grey is passed through `readableColor` with the theme's colours.
  const {colors} = useTemaService();
  return (
    <View style={styles.linha}>
      <View style={styles.titulo}>
        <SharedTextoH5Component accessibilityRole="header">{titulo}</SharedTextoH5Component>
        {quantidade !== undefined && (
          <SharedTextoCaptionComponent
            style={[styles.quantidade, {color: readableColor(Colors.doveGray, colors)}]}>
            {`${quantidade} resultados`}
          </SharedTextoCaptionComponent>
        )}
      </View>
      {onLimpar && (
        <TouchableDebounce onPress={onLimpar}>
          <SharedTextoSpanComponent style={styles.limpar}>{textoLimpar}</SharedTextoSpanComponent>
        </TouchableDebounce>
      )}
    </View>
  );
}

/**
 * `flex: 1` lets a long title wrap in the space that the link leaves.
 */
const styles = StyleSheet.create({
  linha: {flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 8},
  titulo: {flex: 1},
  quantidade: {fontSize: moderateScale(Fonts.size.small)},
  limpar: {textDecorationLine: 'underline'},
});
