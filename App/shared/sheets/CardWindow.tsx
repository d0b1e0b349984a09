import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useTemaService} from '@/theme/useTemaService';
import {overlayBackdrop, OverlayWindow} from './OverlayWindow';

interface Props {
  /**
   * Called when the student presses the phone's back button. If it is missing, only the buttons on the card close the
   * window.
   */
  onBack?: () => void;
  children: ReactNode;
}

/** A card in the middle of the window, above the screen and its open sheets. */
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

const styles = StyleSheet.create({
  background: {flex: 1, justifyContent: 'center', padding: 16, backgroundColor: overlayBackdrop},
  card: {width: '100%', maxWidth: 480, alignSelf: 'center', borderRadius: 8, padding: 16, gap: 16},
});
