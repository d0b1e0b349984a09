/*
 * Shows its children as a card at the top right, in an overlay window above the screen. The
 * invisible button fills the whole window and comes before the card, so a touch beside the card
 * closes the menu while one on it reaches the entries.
 */
import type {ReactNode} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {OverlayWindow} from '@/shared/sheets/OverlayWindow';
import {Colors} from '@/theme/Colors';
import {moderateScale} from '@/theme/moderateScale';
import {useTemaService} from '@/theme/useTemaService';

export function BarMenuWindow({onFechar, children}: {onFechar: () => void; children: ReactNode}) {
  // The insets keep the card clear of a notch or status bar. The right one is a margin, so it adds
  // to the distance in the style.
  const {top, right} = useSafeareaService();
  const {colors} = useTemaService();
  return (
    <OverlayWindow animationType="fade" onBack={onFechar}>
      <Pressable role="button" aria-label="Fechar menu" onPress={onFechar} style={StyleSheet.absoluteFill} />
      <View role="menu" style={[styles.card, {top, marginRight: right, backgroundColor: colors.background}]}>
        <ScrollView>{children}</ScrollView>
      </View>
    </OverlayWindow>
  );
}

/**
 * The height limit makes a long menu scroll inside the card.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: moderateScale(8),
    maxWidth: '96%',
    maxHeight: '100%',
    borderRadius: 4,
    paddingVertical: 8,
    boxShadow: `0 2px 8px ${Colors.blackOpacity30}`,
  },
});
