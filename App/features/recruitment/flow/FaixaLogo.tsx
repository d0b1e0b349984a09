/*
 * Draws the white logo at a fixed size, centred on a band that takes its colour from the theme.
 */
import {StyleSheet, View} from 'react-native';

import {Colors} from '@/theme/Colors';
import {Images} from '@/theme/Images';

const Logo = Images.logoWhite;

export const FaixaLogo = () => (
  <View style={styles.faixa}>
    <Logo width={188} height={124} />
  </View>
);

const styles = StyleSheet.create({faixa: {backgroundColor: Colors.cello, alignItems: 'center'}});
