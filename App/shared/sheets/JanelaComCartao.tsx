import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {useTemaService} from '../../theme/useTemaService';
import {OverlayWindow, overlayBackdrop} from './OverlayWindow';

interface Props {
  /** The phone's back button; without it only what stands on the card leads on. */
  onBack?: () => void;
  children: ReactNode;
}

/** A card in the middle, over the screen and its open sheets. */
export function JanelaComCartao({onBack, children}: Props) {
  const {colors} = useTemaService();
  return (
    <OverlayWindow onBack={onBack}>
      <View style={styles.fundo}>
        <View role="dialog" style={[styles.cartao, {backgroundColor: colors.surface}]}>
          {children}
        </View>
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  fundo: {flex: 1, justifyContent: 'center', padding: 16, backgroundColor: overlayBackdrop},
  cartao: {width: '100%', maxWidth: 480, alignSelf: 'center', borderRadius: 8, padding: 16, gap: 16},
});
