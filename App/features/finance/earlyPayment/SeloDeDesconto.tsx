/*
 * Draws a short text as a small green badge. The text colour is derived from the same green as the
 * background, and `alignSelf` keeps the badge as wide as its text instead of stretching it.
 */
import {StyleSheet, View} from 'react-native';

import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {colorOn} from '@/theme/colorOn';
import {Colors} from '@/theme/Colors';

export const SeloDeDesconto = ({children}: {children: string}) => (
  <View style={styles.selo}>
    <SharedTextoCaptionComponent style={styles.texto}>{children}</SharedTextoCaptionComponent>
  </View>
);

const styles = StyleSheet.create({
  selo: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: Colors.green,
  },
  texto: {color: colorOn(Colors.green), fontWeight: 'bold'},
});
