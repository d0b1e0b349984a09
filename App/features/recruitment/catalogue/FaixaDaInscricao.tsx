/*
 * Draws the coloured band at the top of a screen, with the logo at the right and, if asked for, a
 * way back at the left.
 */
import {StyleSheet, View} from 'react-native';

import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  /**
   * Without it there is no back control, and the logo still stays at the right because its box
   * fills the row.
   */
  onPress?: () => void;
  /**
   * Shown beside the arrow and read out as its label; without it the arrow is read as 'Voltar'.
   */
  texto?: string;
}

/**
 * Capitalised, because JSX reads a lower-case tag as a built-in element.
 */
const Logo = Images.logoWhite;

/** High enough for `PainelDeEscolha`, which overlaps the lower edge. */
export const FaixaDaInscricao = ({onPress, texto}: Props) => (
  <View style={styles.faixa}>
    <View style={[readableWidth, styles.linha]}>
      {onPress && (
        <TouchableDebounce onPress={onPress} accessibilityLabel={texto ?? 'Voltar'} style={styles.volta}>
          <SharedIconComponent name="arrow-back" color={Colors.white} />
          {texto && <SharedTextoSpanComponent style={styles.texto}>{texto}</SharedTextoSpanComponent>}
        </TouchableDebounce>
      )}
      <View style={styles.logo}>
        <Logo width={moderateScale(150)} />
      </View>
    </View>
  </View>
);

/**
 * The 32 below the row equals the negative top margin of `PainelDeEscolha`, so the panel covers
 * this padding and not the logo.
 */
const styles = StyleSheet.create({
  faixa: {backgroundColor: Colors.cello, paddingBottom: 32},
  linha: {flexDirection: 'row', alignItems: 'center', minHeight: 92, paddingHorizontal: 16},
  volta: {flexDirection: 'row', alignItems: 'center', gap: 8, minWidth: 48},
  texto: {color: Colors.white, flexShrink: 1},
  logo: {flex: 1, alignItems: 'flex-end'},
});
