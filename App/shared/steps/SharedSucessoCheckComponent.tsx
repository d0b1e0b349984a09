/*
 * Draws a check mark inside two nested circles, all in one colour.
 */
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {SharedIconComponent} from '../buttons/SharedIconComponent';

interface Props {
  /**
   * Diameter of the outer circle before it is scaled to the screen.
   */
  tamanho?: number;
  /** "#" and six digits, because two digits for the opacity are added. */
  cor?: string;
}

export function SharedSucessoCheckComponent({tamanho = 120, cor = Colors.apple}: Props) {
  const outer = moderateScale(tamanho);
  // Derived from the scaled size, so the proportions hold on each screen: an outer circle of 120
  // gives an inner one of 66 and an icon of about 36.
  const inner = 0.55 * outer;
  const circle = (diameter: number) => ({width: diameter, height: diameter, borderRadius: diameter / 2});
  return (
    <View
      style={[
        styles.circle,
        circle(outer),
        {backgroundColor: `${cor}1A`, borderColor: `${cor}33`, borderWidth: moderateScale(4)},
      ]}>
      <View style={[styles.circle, circle(inner), {borderColor: cor, borderWidth: moderateScale(3)}]}>
        <SharedIconComponent name="check" size={0.55 * inner} color={cor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({circle: {alignItems: 'center', justifyContent: 'center'}});
