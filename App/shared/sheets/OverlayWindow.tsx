import type {ReactNode} from 'react';
import {KeyboardAvoidingView, Modal, StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

import {useSafeareaService} from '@/core/device/useSafeareaService';
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {backButton} from '@/core/platform/back/backButton';
import {Appeared} from '@/core/touch/Appeared';
import {HeldPane, HoldArea} from '@/core/touch/HoldArea';
import {SecondTapPane} from '@/core/touch/SecondTapPane';
import {Colors} from '@/theme/Colors';
import {ContainerTema} from '@/theme/ContainerTema';
import {InWindow} from './InWindow';

interface OverlayWindowProps {
  children: ReactNode;
  /** If it is missing, the phone's back button does nothing. */
  onBack?: () => void;
  animationType?: 'none' | 'fade';
  /** The content renders `HeldPane` itself, which then leaves a part of the window usable. */
  hasOwnPane?: boolean;
}

/** An `OverlayWindow` is transparent, so its content has to draw this background. */
export const overlayBackdrop = Colors.blackOpacity50;

/** Reaches behind the phone's bars: `useSafeareaService` tells how far content must stay away from them. */
export function OverlayWindow({children, onBack, animationType, hasOwnPane}: OverlayWindowProps) {
  const {bottom} = useSafeareaService();
  useHoldBack(() => {
    onBack?.();
    return true;
  }, true);
  return (
    // The phone reports its back button only to the topmost window.
    <Modal transparent animationType={animationType} onRequestClose={() => void backButton.press()}>
      {/* On a phone, each window needs its own, or it recognises no drag and no zoom. */}
      <GestureHandlerRootView style={styles.fill}>
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={-bottom} style={styles.fill}>
          <ContainerTema>
            <InWindow value>
              <HoldArea>
                {children}
                {!hasOwnPane && <HeldPane />}
              </HoldArea>
            </InWindow>
          </ContainerTema>
          <Appeared />
          <SecondTapPane />
        </KeyboardAvoidingView>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
