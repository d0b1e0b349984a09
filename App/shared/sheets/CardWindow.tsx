/*
 * Shows its children on a card in the middle of an `OverlayWindow`, which handles the back button.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {overlayBackdrop, OverlayWindow} from './OverlayWindow';

interface Props {
  /**
   * Without it the back button does nothing, so the children must offer a way out.
   */
  onBack?: () => void;
  children: ReactNode;
}

export function CardWindow({onBack, children}: Props) {
  const {colors} = useTemaService();
  return (
    <OverlayWindow onBack={onBack}>
      <View style={styles.background}>
        <View role="dialog" style={[styles.card, {backgroundColor: colors.surface}]}>
          {children}
        </View>
      </View>
    </OverlayWindow>
  );
}

/**
 * The window itself is transparent, so the view around the card draws the dimmed background.
 */
const styles = StyleSheet.create({
  background: {flex: 1, justifyContent: 'center', padding: 16, backgroundColor: overlayBackdrop},
  card: {width: '100%', maxWidth: 480, alignSelf: 'center', borderRadius: 8, padding: 16, gap: 16},
});
