/*
 * Draws a shortcut of the login screen as a single button, with the icon passed as children above
 * its label.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {TouchableDebounce} from '@/shared/buttons/TouchableDebounce';
import {SharedTextoCaptionComponent} from '@/shared/texts/SharedTextoCaptionComponent';
import {Colors} from '@/theme/Colors';
import {Fonts} from '@/theme/Fonts';
import {moderateScale} from '@/theme/moderateScale';

interface Props {
  /**
   * May contain a line break, which sets where the visible label wraps.
   */
  dsLabel: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * For screen readers the break becomes a space, so the label is read as "Recuperar senha". Only
 * the first break is replaced.
 */
export function AtalhoLogin({dsLabel, onPress, children}: Props) {
  return (
    <TouchableDebounce
      accessibilityLabel={dsLabel.replace('\n', ' ')}
      style={styles.atalho}
      onPress={() => onPress()}>
      <View style={styles.icone}>{children}</View>
      <SharedTextoCaptionComponent textAlign="center" style={styles.label}>
        {dsLabel}
      </SharedTextoCaptionComponent>
    </TouchableDebounce>
  );
}

/**
 * The fixed height of the icon box keeps the labels level, although the icons differ in size.
 */
const styles = StyleSheet.create({
  atalho: {flexShrink: 1, alignItems: 'center', justifyContent: 'flex-start'},
  icone: {height: 40, justifyContent: 'center'},
  label: {color: Colors.white, fontSize: moderateScale(Fonts.size.small)},
});
